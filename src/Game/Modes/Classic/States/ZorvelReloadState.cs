using Zorvel.Services;
using Zorvel.Services.Ads;

namespace Zorvel.Modes.Classic;

/// <inheritdoc/>
public sealed class ZorvelReloadState(IGlobalRuntimeService globalRuntimeService, IAdsService adsService)
    : ModeReloadState<ZorvelChooseGameModeState>
{
    protected override void ShowAd() => globalRuntimeService.InterstitialWasShown = adsService.ShowInterstitial("ad_interstitial_afterLevel");
}
