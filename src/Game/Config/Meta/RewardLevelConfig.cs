using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>The gems given for a won level.</summary>
public sealed class RewardLevelConfig
{
    public int HardCurrencyCount;
}

/// <summary>Reads the gems for a won level.</summary>
public sealed class RewardLevelConverter(ISheetSource sheets)
    : ParameterConverter<RewardLevelConfig>(sheets, "Reward level config", SheetConst.LEVEL_ID, "won-level.csv", "28808061");
