using Zorvel.Data;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Modes.Boss;

/// <summary>The fight. Nobody attacks before the boss has ended his entrance.</summary>
public sealed class ZorvelBossGameLoopState(
    World world, IZorvelRuntimeService runtimeService, RunningBattle battle, BossModeController controller, IAudioService audioService)
    : State, IRestartableState, IGameLoopState
{
    private const string GetEnergyPlacement = "ad_rewarded_getEnergyBoss";

    public override async Task Enter()
    {
        await base.Enter();
        var token = CancellationTokenSource.Token;
        battle.Begin(GetEnergyPlacement, LevelWon, LevelLost, LevelLost);
        audioService.PlayThemeMusic(MusicSoundType.BossFight, isLocalAsset: true);
        await world.Waits.Until(() => controller.Boss is { IsReady: true }, token);
        battle.OpenFire(token);
    }

    public override Task Exit()
    {
        runtimeService.Level.Tower.StandDown();
        battle.End();
        return base.Exit();
    }

    public void Restart() => StateMachine.EnterState<ZorvelBossDebugRestartState>();

    private void LevelWon() => StateMachine.EnterState<ZorvelBossTotalWinState>();

    private void LevelLost() => StateMachine.EnterState<ZorvelBossDefeatState>();
}
