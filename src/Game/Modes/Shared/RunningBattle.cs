using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Modes;

/// <summary>
/// The battle of any mode. It is decided by the first of three things: the player gives up, the hero dies, or the enemies are beaten.
/// Whoever hears of that ends it at once, so that what comes after, even in the same frame, no longer counts.
/// </summary>
public sealed class RunningBattle(
    World world, ZorvelRuntimeService runtimeService, UpdatableGameplayService updatableGameplayService, EndAttemptService endAttemptService,
    TowerBlocksService towerBlocksService, CameraFollowService cameraFollowService, IAudioService audioService, BattleBoosters battleBoosters,
    SortingOrdersObserver sortingOrdersObserver)
{
    private Outcomes? _outcomes;

    /// <summary>Whether the player left the last battle before it was decided.</summary>
    public bool WasGivenUp { get; private set; }

    private Tower Tower => runtimeService.Level.Tower;

    /// <summary>Takes the tower off the home screen and lets the enemies set out.</summary>
    public async Task Prepare()
    {
        world.Workers.GiveMemoryBack();
        cameraFollowService.SetInLevelCameraOffset();
        Tower.BlocksFalling.Enable();
        BlockCustomizationService.ClosePanelsOf(Tower);
        await runtimeService.CurrentEnemiesController.Start();
        runtimeService.CurrentEnemiesController.CanSpawnCurrencyAfterKill = true;
    }

    /// <summary>Everybody moves and energy comes, but nobody attacks yet.</summary>
    /// <param name="energyPlacement">Of the video that brings energy.</param>
    /// <param name="won">The enemies with whom it began are beaten.</param>
    /// <param name="lost">The hero has died.</param>
    /// <param name="givenUp">The player has left.</param>
    public void Begin(string energyPlacement, Action won, Action lost, Action givenUp)
    {
        WasGivenUp = false;
        _outcomes = new Outcomes(runtimeService.CurrentEnemiesController, won, lost, givenUp);
        audioService.PauseMainMenuMusic().Forget();
        audioService.UpdateMusicVolume(true);
        Tower.Blocks.OnBlockDied += towerBlocksService.UpdateBlocksStateManually;
        endAttemptService.OnEndAttempt += EndAttempt;
        Tower.Player.OnDied += lost;
        runtimeService.CurrentEnemiesController.OnCompleteAction += won;
        battleBoosters.Start(Tower, energyPlacement);
        updatableGameplayService.StartMoving();
    }

    /// <param name="token">Blocks and enemies are kept in their drawing order no longer than this.</param>
    public void OpenFire(CancellationToken token)
    {
        Tower.Blocks.OnGameStarted();
        sortingOrdersObserver.Start(token);
        updatableGameplayService.StartAttacks();
    }

    /// <summary>Other enemies take the place of the present ones, and the battle is won only when they are beaten.</summary>
    public void GoOnAgainst(BaseEnemiesController enemies, Action won)
    {
        var outcomes = _outcomes ?? throw new InvalidOperationException("No battle is running.");
        outcomes.Enemies.OnCompleteAction -= outcomes.Won;
        outcomes.Enemies.Stop();
        _outcomes = outcomes with { Enemies = enemies, Won = won };
        runtimeService.CurrentEnemiesController = enemies;
        enemies.OnCompleteAction += won;
        enemies.SetLevel(runtimeService.Level);
        enemies.Start().Forget();
    }

    public void End()
    {
        if (_outcomes is not { } outcomes)
            return;
        _outcomes = null;
        audioService.PauseThemeMusic().Forget();
        updatableGameplayService.Stop();
        cameraFollowService.StopCameraFollow();
        battleBoosters.Stop();
        Tower.Blocks.OnGameFinished();
        endAttemptService.OnEndAttempt -= EndAttempt;
        Tower.Player.OnDied -= outcomes.Lost;
        outcomes.Enemies.OnCompleteAction -= outcomes.Won;
    }

    private void EndAttempt()
    {
        Tower.Player.PreDestroyState();
        WasGivenUp = true;
        _outcomes?.GivenUp();
    }

    private sealed record Outcomes(BaseEnemiesController Enemies, Action Won, Action Lost, Action GivenUp);
}
