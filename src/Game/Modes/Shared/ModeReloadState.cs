using Zorvel.Framework.States;
using Zorvel.Services;
using Zorvel.Services.Ads;

namespace Zorvel.Modes;

/// <summary>Leads to the next attempt, past an ad; a player who paid with a ticket is spared it.</summary>
/// <typeparam name="TNext">The state that follows.</typeparam>
/// <param name="adPlacement">Of the ad.</param>
public abstract class ModeReloadState<TNext>(string adPlacement) : State
{
    private const float Pause = 0.2f;

    [Inject] private readonly World _world = null!;
    [Inject] private readonly ModePanels _panels = null!;
    [Inject] private readonly IGlobalRuntimeService _globalRuntimeService = null!;
    [Inject] private readonly AdsService _adsService = null!;

    public sealed override async Task Enter()
    {
        _panels.GamePanel.Hide();
        if (_globalRuntimeService.LastX2CoinsTakenByTicket)
            _globalRuntimeService.LastX2CoinsTakenByTicket = false;
        else
            _adsService.ShowInterstitial(adPlacement);
        await _world.Waits.Seconds(Pause);
        StateMachine.EnterState<TNext>();
    }
}
