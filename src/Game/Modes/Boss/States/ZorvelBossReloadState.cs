using Zorvel.Framework.States;

namespace Zorvel.Modes.Boss;

/// <summary>Leads to the next attempt, past an ad.</summary>
public sealed class ZorvelBossReloadState(AdAfterAttempt ad) : State
{
    public override async Task Enter()
    {
        await ad.Show("ad_interstitial_afterLevelBoss");
        StateMachine.EnterState<ZorvelBossLoadLevelState>();
    }
}
