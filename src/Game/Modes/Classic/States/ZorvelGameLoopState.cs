using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Rewards;
using Zorvel.Meta.Checkpoint;
using Zorvel.Offers.Boost;
using Zorvel.Offers.Bubbles;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Services.Balance;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Modes.Classic;

/// <summary>The battle, from stage to stage until the last enemy tower falls, or the boss who comes after it.</summary>
public sealed class ZorvelGameLoopState(
    IZorvelRuntimeService runtimeService, ModePanels panels, RunningBattle battle, LevelProgressService levelProgressService, GameBoostButtonController gameBoost,
    InLevelCoinsService inLevelCoinsService, StageRewardsService stageRewardsService, IAudioService audioService,
    IBubbleBoosterService bubbleBoosterService, BossInLevelBehaviour bossInLevelBehaviour, IClassicSummaryBuilder summary,
    ICheckpointService checkpointService, NarrativeTutorialObserver narrativeTutorialObserver)
    : State, IRestartableState, IGameLoopState
{
    private const string GetEnergyPlacement = "ad_rewarded_getEnergy";
    private const int PoorAttempt = 10;
    private const float SecondsBetweenCreatures = 15;
    private const int LeastConsolation = 10;
    private const int MostConsolation = 17;

    private static GlobalCalculator Tally => GlobalCalculator.Of(World.Current);

    public override Task Enter()
    {
        RandomExtensions.SetupSeed();
        Tally.Reset();
        panels.GamePanel.InitializeProgress();
        battle.Begin(GetEnergyPlacement, LevelWon, LevelLost, EndLevel);
        gameBoost.BeginBattle();
        StartMusic();
        battle.OpenFire(StateMachine.CancellationToken.Token);
        narrativeTutorialObserver.Subscribe();
        bubbleBoosterService.Subscribe();
        stageRewardsService.StartObserve();
        checkpointService.OnBossCheckpointUsed += StartBossInLevel;
        checkpointService.BeginAttempt();
        return Task.CompletedTask;
    }

    public override Task Exit()
    {
        Tally.Show(inLevelCoinsService.CoinsInCurrentAttempt, levelProgressService.LevelProgress);
        battle.End();
        gameBoost.EndBattle();
        bossInLevelBehaviour.Exit();
        checkpointService.EndAttempt();
        checkpointService.OnBossCheckpointUsed -= StartBossInLevel;
        narrativeTutorialObserver.Unsubscribe();
        bubbleBoosterService.UnSubscribe();
        audioService.StopAdditionalLevelAmbient();
        stageRewardsService.StopObserve();
        return Task.CompletedTask;
    }

    public void Restart() => StateMachine.EnterState<ZorvelDebugRestartState>();

    private void StartMusic()
    {
        var level = runtimeService.Level.LevelConfig;
        if (level.AdditionalLevelCreaturesSound != SoundType.None)
            audioService.PlayAdditionalLevelAmbient(level.AdditionalLevelCreaturesSound, SecondsBetweenCreatures);
        if (level.ThemeMusic != MusicSoundType.None)
            audioService.PlayThemeMusic(level.ThemeMusic);
    }

    private void LevelWon()
    {
        if (levelProgressService.IsBossInLevel)
            StartBossInLevel();
        else
            Win();
    }

    private void StartBossInLevel() => bossInLevelBehaviour.Enter(Win);

    private void Win() => StateMachine.EnterState<ZorvelChooseWinResultState>();

    private void LevelLost()
    {
        if (inLevelCoinsService.CoinsInCurrentAttempt <= PoorAttempt)
        {
            var consolation = RandomExtensions.GetRandom(LeastConsolation, MostConsolation);
            inLevelCoinsService.AddCoinsInCurrentAttempt(consolation, isConversion: false);
            summary.AddGoldForRandom(consolation);
        }
        EndLevel();
    }

    private void EndLevel()
    {
        levelProgressService.FailedStage();
        StateMachine.EnterState<ZorvelDefeatState>();
    }
}
