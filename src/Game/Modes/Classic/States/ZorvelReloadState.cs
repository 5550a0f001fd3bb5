using Zorvel.Framework.States;
using Zorvel.Services;
using Zorvel.Services.Ads;

namespace Zorvel.Modes.Classic;

/// <summary>Leads from one attempt to the next, past an ad; a player who paid with a ticket is spared it.</summary>
public sealed class ZorvelReloadState(
    World world, IZorvelRuntimeService runtimeService, IGlobalRuntimeService globalRuntimeService, IAdsService adsService) : State
{
    private const string AdPlacement = "ad_interstitial_afterLevel";
    private const float Pause = 0.2f;

    public override async Task Enter()
    {
        runtimeService.GamePanel.Hide();
        if (globalRuntimeService.LastX2CoinsTakenByTicket)
            globalRuntimeService.LastX2CoinsTakenByTicket = false;
        else
            globalRuntimeService.InterstitialWasShown = adsService.ShowInterstitial(AdPlacement);
        await world.Waits.Seconds(Pause);
        StateMachine.EnterState<ZorvelChooseGameModeState>();
    }
}
