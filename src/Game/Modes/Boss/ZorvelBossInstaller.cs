using Zorvel.Data;
using Zorvel.Framework.Scenes;
using Zorvel.Gameplay.Enemies;
using Zorvel.Services;

namespace Zorvel.Modes.Boss;

/// <summary>Binds the services of the boss mode.</summary>
public sealed class ZorvelBossInstaller() : ModeInstaller(GameMode.Boss, SceneNames.BossScene)
{
    [Inject] private readonly IGameModesService _gameModesService = null!;

    protected override void BindMode(Container container)
    {
        container.Bind<NextBossLevel>();
        container.Bind<BossModeController>();
        container.Bind<ZorvelBossRewardsService>();
        container.BindSelf<ZorvelBossStateMachine>();
        var machine = _gameModesService.BossStateMachine = container.Resolve<ZorvelBossStateMachine>();
        machine.EnterState<ZorvelBossConfirmInitializationState>();
    }
}
