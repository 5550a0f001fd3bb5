using Zorvel.Services.Ads;

namespace Zorvel.Modes.Boss;

/// <inheritdoc/>
public sealed class ZorvelBossReloadState(IAdsService adsService) : ModeReloadState<ZorvelBossLoadLevelState>
{
    protected override void ShowAd() => adsService.ShowInterstitial("ad_interstitial_afterLevelBoss");
}
