using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>Coins after buying no-ads, and what coins are worth in dust.</summary>
public sealed class SoftCurrencyOtherConfig
{
    public float CoinsMultiplierAfterNoAds;
    public int MultiplierApplyStageIndex;
    public int SoftPerDust;
}

/// <summary>Reads the other numbers of the coins in a level.</summary>
public sealed class SoftCurrencyOtherConverter(ISheetSource sheets)
    : ParameterConverter<SoftCurrencyOtherConfig>(sheets, "Soft currency other config", SheetConst.GAME_ID, "coins-other.csv", "950568081");
