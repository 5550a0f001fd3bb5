using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Services;

namespace Zorvel.DevTools;

/// <summary>Wins the running level by the deaths that would win it in play. From the home screen it starts the level first, for no fuel.</summary>
public sealed class ForcePassLevelHandler(World world, RunningLevel runningLevel)
{
    private bool _isProcessing;

    public async Task InvokePass()
    {
        if (_isProcessing || runningLevel.Machine is not { } machine)
            return;
        _isProcessing = true;
        try
        {
            await (machine is ZorvelBossStateMachine ? PassBoss(machine) : PassLevel(machine)).Quietly();
        }
        finally
        {
            _isProcessing = false;
        }
    }

    private async Task PassLevel(ModeStateMachine machine)
    {
        await Start<ZorvelStartLevelState>(machine);
        var runtime = machine.Resolve<IZorvelRuntimeService>();
        if (runtime.CurrentEnemiesController is not BossFightController)
            FellEnemyTowers(runtime, machine.Resolve<LevelProgressService>());
        if (runtime.Level.LevelTimeline.BossStage != null)
            await BeatBoss(machine);
    }

    private async Task PassBoss(ModeStateMachine machine)
    {
        await Start<ZorvelBossStartLevelState>(machine);
        await BeatBoss(machine);
    }

    private static void FellEnemyTowers(IZorvelRuntimeService runtime, LevelProgressService progress)
    {
        foreach (var enemyTower in runtime.Level.EnemyTowers.Skip(progress.CurrentStageIndex))
        {
            if (!enemyTower.IsActivated)
                progress.ForceInvokePassesDistance();
            enemyTower.ForceKill();
        }
    }

    /// <summary>Those who come before him fall as they come, and he after his entrance.</summary>
    private async Task BeatBoss(ModeStateMachine machine)
    {
        var runtime = machine.Resolve<IZorvelRuntimeService>();
        while (machine.ActiveState is IGameLoopState)
        {
            if (runtime.CurrentEnemiesController is BossFightController fight)
                NextVictim(fight)?.ForceKill();
            await world.Waits.NextFrame(machine.CancellationToken.Token);
        }
    }

    private static Healthable? NextVictim(BossFightController fight)
    {
        if (fight.Boss is { IsReady: true } boss)
            return boss;
        return fight.EnemiesList is [var first, ..] ? first : null;
    }

    private async Task Start<TStart>(ModeStateMachine machine)
    {
        if (machine.ActiveState is IGameLoopState)
            return;
        machine.EnterState<TStart>();
        await world.Waits.While(() => machine.ActiveState is TStart, machine.CancellationToken.Token);
    }
}

/// <summary>An ordinary hit, so a hero who cannot be hurt survives it. Only in a battle: at home nobody would hear of his death.</summary>
public sealed class KillPlayerAction(World world, IGameModesService modes)
{
    private const float Damage = 2147483648f;

    public void Invoke()
    {
        if (modes.IsInGameLoopState())
            world.Scenes.Find<PlayerOnTower>(includeInactive: false)?.TakeDamage(new DamageData(Damage, DamageType.None));
    }
}
