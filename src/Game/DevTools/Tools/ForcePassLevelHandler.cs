using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Modes;
using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Services.Levels;

namespace Zorvel.DevTools;

/// <summary>Wins the running level by the deaths that would win it in play. From the home screen it starts the level first, for no fuel.</summary>
public sealed class ForcePassLevelHandler(World world, IGameModesService modes)
{
    private bool _isProcessing;

    public async Task InvokePass()
    {
        if (_isProcessing || modes.RunningMachine() is not { ActiveState: IRestartableState } machine)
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
        var progress = machine.Resolve<LevelProgressService>();
        foreach (var nest in machine.Resolve<IZorvelRuntimeService>().EnemyTowers.Skip(progress.CurrentStageIndex))
        {
            if (!nest.IsActivated)
                progress.ForceInvokePassesDistance();
            nest.ForceKill();
        }
    }

    private async Task PassBoss(ModeStateMachine machine)
    {
        await Start<ZorvelBossStartLevelState>(machine);
        var boss = world.Scenes.Find<BaseBoss>(includeInactive: false) ?? throw new InvalidOperationException("There is no boss to beat.");
        await world.Waits.Until(() => boss.IsReady || machine.ActiveState is not IGameLoopState, machine.CancellationToken.Token);
        if (machine.ActiveState is IGameLoopState)
            boss.ForceKill();
    }

    private async Task Start<TStart>(ModeStateMachine machine)
    {
        if (machine.ActiveState is IGameLoopState)
            return;
        machine.EnterState<TStart>();
        await world.Waits.While(() => machine.ActiveState is TStart, machine.CancellationToken.Token);
    }
}
