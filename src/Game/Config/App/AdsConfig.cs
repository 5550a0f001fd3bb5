using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>How often rewards for watching ads come back.</summary>
public sealed class AdsConfig
{
    public RewardTimers RewardTimers = new();
}

/// <summary>Minutes until the coins and energy buttons offer an ad again.</summary>
public sealed class RewardTimers
{
    public float GetCoinsTimer;
    public float GetCoinsTimerAfterNoAds;
    public float GetEnergyTimer;
}

/// <summary>Reads how often rewards for watching ads come back.</summary>
public sealed class AdsConverter(ISheetSource sheets)
    : SheetConverter<AdsConfig>(sheets, "Ads config", SheetConst.GAME_ID, "ad-timers.csv", "1682911448")
{
    protected override AdsConfig Convert(Sheet sheet, int version) => new() { RewardTimers = sheet.Parameters(new RewardTimers(), version) };
}
