using Zorvel.Framework.States;
using Zorvel.Services;

namespace Zorvel.Modes;

/// <summary>Leads to the next attempt, past an ad; a player who paid with a ticket is spared it.</summary>
/// <typeparam name="TNext">The state that follows.</typeparam>
public abstract class ModeReloadState<TNext> : State
{
    private const float Pause = 0.2f;

    [Inject] private readonly World _world = null!;
    [Inject] private readonly IZorvelRuntimeService _runtimeService = null!;
    [Inject] private readonly IGlobalRuntimeService _globalRuntimeService = null!;

    public sealed override async Task Enter()
    {
        _runtimeService.GamePanel.Hide();
        if (_globalRuntimeService.LastX2CoinsTakenByTicket)
            _globalRuntimeService.LastX2CoinsTakenByTicket = false;
        else
            ShowAd();
        await _world.Waits.Seconds(Pause);
        StateMachine.EnterState<TNext>();
    }

    protected abstract void ShowAd();
}
