namespace Zorvel.Config;

/// <summary>When checkpoints open and what restarting from them costs.</summary>
public sealed class CheckpointConfig
{
    public int OpenLvl;
    public int OpenStage;
    public int FuelForStage2;
    public int FuelForStage3;
    public int FuelForStage4;
    public int FuelForStage5;
    public int FuelForBossStage;
    public int EnergyForStage;
    public int IsForAds;
    public GoldPerStage[] GoldPerLevels = [];
}
