namespace Zorvel.Config;

/// <summary>Coins after buying no-ads, and what coins are worth in dust.</summary>
public sealed class SoftCurrencyOtherConfig
{
    public float CoinsMultiplierAfterNoAds;
    public int MultiplierApplyStageIndex;
    public int SoftPerDust;
}
