using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>By how much coins are multiplied after buying no-ads.</summary>
public sealed class SoftCurrencyOtherConfig
{
    public float CoinsMultiplierAfterNoAds;
    public int MultiplierApplyStageIndex;

    /// <summary>Delivered, but nothing asks for it, so no table fills it.</summary>
    public int SoftPerDust { get; set; }
}

/// <summary>Reads the other numbers of the coins in a level.</summary>
public sealed class SoftCurrencyOtherConverter(ISheetSource sheets)
    : ParameterConverter<SoftCurrencyOtherConfig>(sheets, "Soft currency other config", SheetConst.GAME_ID, "coins-other.csv", "950568081");
