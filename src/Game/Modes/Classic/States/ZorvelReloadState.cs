using Zorvel.Framework.States;

namespace Zorvel.Modes.Classic;

/// <summary>Leads to the next attempt, past an ad.</summary>
public sealed class ZorvelReloadState(AdAfterAttempt ad) : State
{
    public override async Task Enter()
    {
        await ad.Show("ad_interstitial_afterLevel");
        StateMachine.EnterState<ZorvelChooseGameModeState>();
    }
}
