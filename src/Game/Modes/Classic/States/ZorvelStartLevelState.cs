using Zorvel.Framework.States;
using Zorvel.Gameplay.Cameras;
using Zorvel.Services.Analytics;

namespace Zorvel.Modes.Classic;

/// <summary>Lets the enemies come.</summary>
public sealed class ZorvelStartLevelState(
    World world, IZorvelRuntimeService runtimeService, AnalyticsService analyticsService, CameraFollowService cameraFollowService) : State
{
    public override async Task Enter()
    {
        world.Workers.GiveMemoryBack();
        analyticsService.LevelStarted(runtimeService.RoadmapLevelConfig?.Name ?? "");
        cameraFollowService.SetInLevelCameraOffset();
        runtimeService.Tower.BlocksFalling.Enable();
        runtimeService.Tower.Blocks.DestroyCustomizationPanels();
        await runtimeService.CurrentEnemiesController.Start();
        runtimeService.CurrentEnemiesController.CanSpawnCurrencyAfterKill = true;
        StateMachine.EnterState<ZorvelGameLoopState>();
    }
}
