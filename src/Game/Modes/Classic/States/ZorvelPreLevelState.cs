using Zorvel.Data;
using Zorvel.Framework.States;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Rewards;
using Zorvel.Meta.Events;
using Zorvel.Meta.Fuel;
using Zorvel.Meta.Migration;
using Zorvel.Offers;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Store;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Modes.Classic;

/// <summary>
/// The home screen. The player gets what the last attempt has left for him, and starts the next one. His very first attempt starts
/// by itself, without a home screen.
/// </summary>
public sealed class ZorvelPreLevelState(
    World world, PopupChain popupChain, IZorvelRuntimeService runtimeService, ModePanels panels, ICommonProgress commonProgress, MigrationLetters migrations,
    GeneralProgressService generalProgressService, ILocalization localization, HomeScene home, GeneralCoinsService generalCoinsService,
    PreLevelTutorialHandler tutorialHandler, StoreRestoreService storeRestoreService,
    StageRewardsService stageRewardsService, LevelWonService levelWonService, IHeroProgress heroProgress, IAudioService audioService,
    FuelService fuelService, IBossModeService bossModeService, ReturnFromBossMode returnFromBossMode)
    : State, IRestartableState
{
    private const string GetCoinsPlacement = "ad_rewarded_getCoins";
    private const float FirstStartDelay = 1.3f;

    /// <summary>Seconds in which he sees his coins counted before a chest covers them.</summary>
    private const float CountingSeconds = 0.6f;

    private ZorvelPreLevelPanel Panel => panels.PreLevelPanel;

    private bool IsFirstStartForced
    {
        get => commonProgress.Model.IsFirstStartForced == 1;
        set
        {
            commonProgress.Model.IsFirstStartForced = value ? 1 : 0;
            commonProgress.SaveData(true);
        }
    }

    public override async Task Enter()
    {
        await base.Enter();
        var token = CancellationTokenSource.Token;
        ResolveFirstLaunchOnExistUser();
        var letters = migrations.Migrate();
        PlayAmbient();
        ShowScreen();
        await returnFromBossMode.GoToPage();
        home.Reveal();
        await home.ProcessCoinsAfterLevel(untilLanded: true, token);
        await HideLoadingScreen(true);
        await migrations.Show(letters);
        if (stageRewardsService.IsChestOpen)
            await world.Waits.Seconds(CountingSeconds, token);
        var stageReward = stageRewardsService.GetProcessRewards(generalProgressService.LevelShowNumber);
        await levelWonService.StageChestFlow(stageReward);
        await storeRestoreService.ShowUnfinishedPurchases();
        await popupChain.Run(token);
        await PourBackpack();
        token.ThrowIfCancellationRequested();
        if (generalProgressService.LevelShowNumber > 1)
            bossModeService.ForceUnlockPage();
        Panel.UpdateButtonsLockedState();
        if (!IsFirstStartForced)
        {
            await StartByItself(token);
            return;
        }
        Panel.StartButton.OnClicked += StartLevel;
        tutorialHandler.CheckNextBlockingTutorial(stageReward is { PlayerStuffDatas.Count: > 0 }, token).Forget();
    }

    /// <summary>What still waits in <see cref="Enter"/> ends too, and no longer lets anybody start.</summary>
    public override Task Exit()
    {
        Panel.StartButton.OnClicked -= StartLevel;
        home.Leave(Panel);
        return base.Exit();
    }

    public void Restart() => StateMachine.EnterState<ZorvelDebugRestartState>();

    private void StartLevel()
    {
        if (!fuelService.ResolveFuelForStart())
            return;
        audioService.PlaySound(UISoundType.BattleStart);
        StateMachine.EnterState<ZorvelStartLevelState>();
    }

    /// <summary>Players of older versions have their first start behind them.</summary>
    private void ResolveFirstLaunchOnExistUser()
    {
        if (generalProgressService.LevelShowNumber > 1)
            IsFirstStartForced = true;
    }

    /// <summary>The first attempt starts by itself, to the music of its battle.</summary>
    private void PlayAmbient()
    {
        if (!IsFirstStartForced)
            return;
        audioService.UpdateMusicVolume(false);
        audioService.PlayMainMenuMusic();
        if (runtimeService.Level.LevelConfig.AmbientMusic is not MusicSoundType.None and var ambient)
            audioService.UnpauseMusic(ambient);
        else
            audioService.PauseMusic();
    }

    private void ShowScreen()
    {
        Panel.StartButton.Init(fuelService.ChargesStarts);
        Panel.StartButton.Localize(localization.Localize(Localization.MainUI.PLAY));
        panels.GamePanel.GetResourceRewardButton.Node.SetActive(IsFirstStartForced);
        if (IsFirstStartForced)
        {
            home.Offer(Panel, GetCoinsPlacement);
            Panel.LevelNumberUI.Initialize(runtimeService.Level.RoadmapLevelConfig.LocalizedName);
            return;
        }
        panels.GamePanel.SetupBoosters(runtimeService.Level.Tower);
        panels.GamePanel.InitializeProgress();
        panels.GamePanel.Show();
        Panel.HideImmediately();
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
        fuelService.CompensateFreeStart();
        StartLevel();
        IsFirstStartForced = true;
    }
}
