using Zorvel.Framework.States;

namespace Zorvel.Modes.Boss;

/// <summary>Lets the boss come.</summary>
public sealed class ZorvelBossStartLevelState(RunningBattle battle) : State
{
    public override async Task Enter()
    {
        await battle.Prepare();
        StateMachine.EnterState<ZorvelBossGameLoopState>();
    }
}
