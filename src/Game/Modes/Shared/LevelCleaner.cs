using Zorvel.Framework;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes.Loading;
using Zorvel.Services.Effects;
using Zorvel.Services.Energy;

namespace Zorvel.Modes;

/// <summary>Takes the level with its enemies and the tower apart, if one was built.</summary>
public sealed class LevelCleaner(
    ZorvelRuntimeService runtimeService, ILevelLoadingService levelLoadingService, LevelProgressService levelProgressService,
    ICameraService cameraService, SortingOrdersObserver sortingOrdersObserver, IBulletsPoolService bulletsPoolService,
    ResourceSpawnService resourceSpawnService, IEffectsService effectsService, IBulletsService bulletsService)
{
    /// <summary>From now on the assets of a level go with it: the next one is another.</summary>
    public bool NeedUnloadLevel { get; set; }

    /// <param name="unload">Whether its assets go in any case.</param>
    public void Clean(bool unload = false)
    {
        if (runtimeService.LevelIfBuilt is not { } level)
            return;
        level.CurrentLvl.Node.SetActive(false);
        runtimeService.CurrentEnemiesController.Stop();
        bulletsPoolService.Cleanup();
        bulletsService.ReleaseBullets();
        effectsService.ReleaseLooseEffects();
        sortingOrdersObserver.Stop();
        level.Tower.Node.Destroy();
        level.CurrentLvl.Node.Destroy();
        cameraService.MainCamera.Node.Need<CameraFollow>().Destroy();
        if (unload || NeedUnloadLevel)
            levelLoadingService.Unload(level.LevelConfig);
        resourceSpawnService.ResetProgress();
        levelProgressService.Reset();
        runtimeService.LevelIfBuilt = null;
    }
}
