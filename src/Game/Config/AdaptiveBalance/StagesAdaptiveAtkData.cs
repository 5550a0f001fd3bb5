namespace Zorvel.Config;

/// <summary>The tower that the adaptive difficulty expects at one stage.</summary>
public sealed class StagesAdaptiveAtkData
{
    public int Stage;
    public int BlocksLevel;
    public float BlockCount;
    public float TowerHpCoef;
    public int EvolutionNumber;
}
