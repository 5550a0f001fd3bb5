using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Towers;
using Zorvel.Meta.Backpack;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Services.Coins;
using Zorvel.Services.Currencies;
using Zorvel.Services.Levels;
using Zorvel.Ui.Flights;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Modes.Classic;

/// <summary>
/// The home screen. The player gets what the last attempt has left for him, and starts the next one. His very first attempt starts
/// by itself, without a home screen.
/// </summary>
public sealed class ZorvelPreLevelState(
    World world, Container container, IZorvelRuntimeService runtimeService, IGlobalRuntimeService globalRuntimeService,
    GeneralProgressService generalProgressService, ILocalization localization, CameraFollowService cameraFollowService,
    TowerBlocksService towerBlocksService, GeneralCoinsService generalCoinsService, InLevelCoinsService inLevelCoinsService,
    IStageRewardsService stageRewardsService, LevelWonService levelWonService, IBattleProgress battleProgress, IHeroProgress heroProgress,
    HomeCamera homeCamera, IAudioService audioService)
    : State, IRestartableState
{
    private const string GetCoinsPlacement = "ad_rewarded_getCoins";
    private const float CoinsDelay = 0.4f;
    private const float FirstStartDelay = 1.3f;

    /// <summary>He comes to each level once.</summary>
    private bool HeroArrives => battleProgress.Model.PortalLevelIndex != generalProgressService.LevelIndex;

    private ZorvelPreLevelPanel Panel => (ZorvelPreLevelPanel)runtimeService.PreLevelPanel!;

    public override async Task Enter()
    {
        await base.Enter();
        var token = CancellationTokenSource.Token;
        ResolveFirstLaunchOnExistUser();
        PlayAmbient();
        ShowScreen();
        towerBlocksService.Initialize();
        runtimeService.FinalCurtain.Hide();
        runtimeService.CoinsFlightPanel.Show();
        cameraFollowService.SetPreLevelCameraOffset();
        JumpFromPortalAnimIfNeed();
        await ProcessCoinsAfterLevel(token);
        inLevelCoinsService.ResetCoinsInCurrentAttempt();
        await HideLoadingScreen(true);
        await levelWonService.StageChestFlow(stageRewardsService.GetProcessRewards(generalProgressService.LevelShowNumber));
        await ShowPopups(token);
        await PourBackpack();
        token.ThrowIfCancellationRequested();
        Panel.UpdateButtonsLockedState();
        if (globalRuntimeService.IsFirstStartForced)
            Panel.StartButton.OnClicked += StartLevel;
        else
            await StartByItself(token);
    }

    /// <summary>What still waits in <see cref="Enter"/> ends too, and no longer lets anybody start.</summary>
    public override Task Exit()
    {
        Panel.StartButton.OnClicked -= StartLevel;
        Panel.BlocksDragUI.Deactivate();
        homeCamera.Stop();
        Panel.Hide();
        return base.Exit();
    }

    public void Restart() => StateMachine.EnterState<ZorvelDebugRestartState>();

    private void StartLevel() => StateMachine.EnterState<ZorvelStartLevelState>();

    /// <summary>Players of older versions have their first start behind them.</summary>
    private void ResolveFirstLaunchOnExistUser()
    {
        if (generalProgressService.LevelShowNumber > 1)
            globalRuntimeService.IsFirstStartForced = true;
    }

    /// <summary>The first attempt starts by itself, to the music of its battle.</summary>
    private void PlayAmbient()
    {
        if (!globalRuntimeService.IsFirstStartForced)
            return;
        audioService.UpdateMusicVolume(false);
        audioService.PlayMainMenuMusic();
        if (runtimeService.AmbientMusic != MusicSoundType.None)
            audioService.UnpauseMusic(runtimeService.AmbientMusic);
        else
            audioService.PauseMusic();
    }

    private void ShowScreen()
    {
        Panel.StartButton.Localize(localization.Localize(Localization.MainUI.PLAY));
        runtimeService.GamePanel.GetResourceRewardButton.Node.SetActive(globalRuntimeService.IsFirstStartForced);
        if (globalRuntimeService.IsFirstStartForced)
        {
            ShowHome();
            return;
        }
        runtimeService.GamePanel.SetupBoosters();
        runtimeService.GamePanel.InitializeProgress();
        runtimeService.GamePanel.Show();
        Panel.HideImmediately();
    }

    private void ShowHome()
    {
        Panel.Show();
        Panel.BlocksDragUI.Activate(runtimeService.Tower);
        Panel.LevelNumberUI.Initialize();
        Panel.GetCoinsRewardButton.Refresh(GetCoinsPlacement);
        Panel.GetCoinsRewardButton.TrackRewardOffer();
        homeCamera.Start(HeroArrives);
    }

    private void JumpFromPortalAnimIfNeed()
    {
        if (!HeroArrives)
            return;
        battleProgress.SetPortalLevelIndex(generalProgressService.LevelIndex);
        runtimeService.Tower.PortalHandle.LevelStartPortal();
    }

    /// <summary>The wallet holds the coins of a lost attempt already; now its counter gets them.</summary>
    private async Task ProcessCoinsAfterLevel(CancellationToken token)
    {
        var coins = inLevelCoinsService.SavedCoinsAmountToGiveOut;
        if (coins <= 0)
            return;
        await world.Waits.Seconds(CoinsDelay, token);
        var isLanded = false;
        generalCoinsService.SpawnCoinAfterLevel(Vector2.Zero, coins, () => isLanded = true, PositionType.localInHolder);
        await world.Waits.Until(() => isLanded, token);
    }

    /// <summary>Whatever goes wrong in one of them, the player can start.</summary>
    private async Task ShowPopups(CancellationToken token)
    {
        foreach (var popup in container.ResolveAll<IPreLevelPopup>())
        {
            token.ThrowIfCancellationRequested();
            try
            {
                await popup.TryShow();
            }
            catch (Exception error)
            {
                Log.App.Error($"{popup.GetType().Name} failed before the level", error);
            }
        }
    }

    /// <summary>Nothing can be pressed while the coins fly.</summary>
    private async Task PourBackpack()
    {
        var coins = heroProgress.BackpackGoldCount;
        if (coins <= 0)
            return;
        heroProgress.BackpackGoldCount = 0;
        generalCoinsService.AddWithoutVisual(coins);
        Panel.IsLocked = true;
        await Panel.BattlePage.BackpackPreLevelEffectView.PlayAnimation(coins);
        Panel.IsLocked = false;
    }

    private async Task StartByItself(CancellationToken token)
    {
        await world.Waits.Seconds(FirstStartDelay, token);
        StartLevel();
        globalRuntimeService.IsFirstStartForced = true;
    }
}
