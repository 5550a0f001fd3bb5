using Zorvel.Gameplay.Abilities.Energy;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes.Loading;
using Zorvel.Services.Effects;

namespace Zorvel.Modes;

/// <summary>Takes the level with its enemies and the tower apart, if one was built.</summary>
public sealed class LevelCleaner(
    IZorvelRuntimeService runtimeService, ILevelLoadingService levelLoadingService, LevelProgressService levelProgressService,
    ITowerInteractionsService towerInteractionsService, IBulletsPoolService bulletsPoolService, ResourceSpawnService resourceSpawnService,
    IEffectsService effectsService, IBulletsService bulletsService)
{
    /// <param name="unload">Whether its assets go too.</param>
    public void Clean(bool unload)
    {
        var level = runtimeService.CurrentLvl;
        if (!Exists(level))
            return;
        level.Node.SetActive(false);
        runtimeService.CurrentEnemiesController.Stop();
        bulletsPoolService.Cleanup();
        bulletsService.ReleaseBullets();
        effectsService.ReleaseLooseEffects();
        runtimeService.SortingOrdersObserver.Stop();
        towerInteractionsService.DeleteExistTower();
        level.Node.Destroy();
        runtimeService.CameraFollowComponent.Destroy();
        if (unload)
            levelLoadingService.Unload(runtimeService.LevelConfig);
        resourceSpawnService.ResetProgress();
        levelProgressService.Reset();
    }
}
