namespace Zorvel.Config;

/// <summary>Coins for each lost share of a tower's health in one stage.</summary>
public sealed class TowerHealthForCoinsData
{
    public int StageIndex;
    public float HealthPercent;
    public int CoinsCount;
}
