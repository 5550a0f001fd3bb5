using Zorvel.Framework.States;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Modes.Boss;

/// <summary>Closes a lost attempt; it costs no key, and the boss keeps his wounds.</summary>
public sealed class ZorvelBossDefeatState(BossModeController enemies, LostAttempt attempt) : State, IFixedUpdatableState
{
    private const string X2Placement = "ad_rewarded_coinsX2Boss";

    public override async Task Enter()
    {
        await attempt.Close(X2Placement);
        StateMachine.EnterState<ZorvelBossCleanupAndLoadLevelState>();
    }

    public void FixedUpdate() => enemies.Move();
}
