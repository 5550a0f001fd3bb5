namespace Zorvel.Config;

/// <summary>What battle energy costs and how fast it is made.</summary>
public sealed class EnergyConfig
{
    public float MagicCoef;
    public float Cost;
    public int EnergyResourceRewardButton;
    public List<EnergyData> Levels = [];
}
