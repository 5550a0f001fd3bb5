using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Services.Coins;
using Zorvel.Services.Levels;

namespace Zorvel.Modes.Classic;

/// <summary>
/// The battle. It ends with the first of three things: the player gives up, the hero dies, or the last enemy tower falls; whatever
/// comes after that, even in the same frame, no longer counts.
/// </summary>
public sealed class ZorvelGameLoopState(
    IZorvelRuntimeService runtimeService, UpdatableGameplayService updatableGameplayService,
    LevelProgressService levelProgressService, IEndAttemptService endAttemptService, InLevelCoinsService inLevelCoinsService,
    IStageRewardsService stageRewardsService, TowerBlocksService towerBlocksService, CameraFollowService cameraFollowService, IAudioService audioService,
    BattleBoosters battleBoosters)
    : State, IRestartableState, IGameLoopState
{
    private const string GetEnergyPlacement = "ad_rewarded_getEnergy";
    private const int PoorAttempt = 10;
    private const float SecondsBetweenCreatures = 15;
    private const int LeastConsolation = 10;
    private const int MostConsolation = 17;

    private Tower Tower => runtimeService.Tower;

    public override Task Enter()
    {
        RandomExtensions.SetupSeed();
        StartMusic();
        new BlockLifeObserver(Tower.Blocks, towerBlocksService).Initialize();
        endAttemptService.OnEndAttempt += EndAttempt;
        runtimeService.Player.OnDied += LevelLost;
        runtimeService.CurrentEnemiesController.OnCompleteAction += LevelWon;
        runtimeService.GamePanel.InitializeProgress();
        battleBoosters.Start(GetEnergyPlacement);
        Tower.Blocks.OnGameStarted();
        runtimeService.SortingOrdersObserver.Start(StateMachine.CancellationToken.Token);
        updatableGameplayService.Start();
        stageRewardsService.StartObserve();
        return Task.CompletedTask;
    }

    public override Task Exit()
    {
        audioService.PauseThemeMusic().Forget();
        audioService.StopAdditionalLevelAmbient();
        updatableGameplayService.Stop();
        cameraFollowService.StopCameraFollow();
        stageRewardsService.StopObserve();
        battleBoosters.Stop();
        Tower.Blocks.OnGameFinished();
        endAttemptService.OnEndAttempt -= EndAttempt;
        runtimeService.Player.OnDied -= LevelLost;
        runtimeService.CurrentEnemiesController.OnCompleteAction -= LevelWon;
        return Task.CompletedTask;
    }

    public void Restart() => StateMachine.EnterState<ZorvelDebugRestartState>();

    private void StartMusic()
    {
        audioService.PauseMainMenuMusic().Forget();
        audioService.UpdateMusicVolume(true);
        if (runtimeService.AdditionalAmbient != SoundType.None)
            audioService.PlayAdditionalLevelAmbient(runtimeService.AdditionalAmbient, SecondsBetweenCreatures);
        if (runtimeService.ThemeMusic != MusicSoundType.None)
            audioService.PlayThemeMusic(runtimeService.ThemeMusic);
    }

    private void LevelWon() => StateMachine.EnterState<ZorvelChooseWinResultState>();

    private void LevelLost()
    {
        if (inLevelCoinsService.CoinsInCurrentAttempt <= PoorAttempt)
        {
            inLevelCoinsService.AddCoinsInCurrentAttempt(
                RandomExtensions.GetRandom(LeastConsolation, MostConsolation), isConversion: false);
        }
        EndLevel();
    }

    private void EndAttempt()
    {
        runtimeService.Player.PreDestroyState();
        runtimeService.SkipNextX2PopUpDelayTrigger = true;
        EndLevel();
    }

    private void EndLevel()
    {
        levelProgressService.FailedStage();
        StateMachine.EnterState<ZorvelDefeatState>();
    }
}
