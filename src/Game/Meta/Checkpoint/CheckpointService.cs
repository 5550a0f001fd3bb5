using Zorvel.Config;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Pauses;
using Zorvel.Gameplay.Level;
using Zorvel.Meta.Fuel;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Panels;

namespace Zorvel.Meta.Checkpoint;

/// <inheritdoc cref="ICheckpointService"/>
public sealed class CheckpointService(
    World world, Container container, IPanelService panelService, IConfigService config, IBattleProgress battleProgress,
    FuelCurrencyService fuel, AnalyticsService analyticsService, LevelProgressService levelProgressService,
    ModePanels panels, GeneralProgressService generalProgressService, CheckpointJump jump,
    IFuelOfferService fuelOfferService)
    : ICheckpointService, IDisposable
{
    private const float Countdown = 10;

    private CheckpointPanel? _panel;
    private CheckpointTerms? _offered;
    private CancellationTokenSource? _attempt;
    private CancellationTokenSource? _countdown;
    private float _timeLeft;

    public event Action? OnBossCheckpointUsed;

    public event Action? OnCheckpointUsed;

    public bool IsOffering => _offered != null;

    private int LastSavedStageIndex
    {
        get => battleProgress.Model.CheckpointData.LastStageIndex;
        set
        {
            battleProgress.Model.CheckpointData.LastStageIndex = value;
            battleProgress.SaveData(true);
        }
    }

    /// <summary>New tables may have made the level shorter than the saved game knows it.</summary>
    private int CheckpointStage => Math.Min(LastSavedStageIndex, levelProgressService.LastStageIndex);

    private bool IsForAds => config.CheckpointConfig.IsForAds != 0;

    private bool Unlocked =>
        (generalProgressService.LevelShowNumber, LastSavedStageIndex).CompareTo((config.CheckpointConfig.OpenLvl, config.CheckpointConfig.OpenStage)) >= 0;

    /// <summary>Where a boss ends the level, he is the only checkpoint.</summary>
    private bool CanOffer => LastSavedStageIndex > 0 && (IsForAds || config.FuelEnabled)
        && (levelProgressService.IsBossInLevel ? battleProgress.Model.GeneralProgressData.isBossReached : Unlocked);

    private LevelProgressBaseUI Bar => (LevelProgressBaseUI)panels.GamePanel.LevelProgressBaseUI;

    public async Task Initialize()
    {
        if (!config.CheckpointEnabled)
            return;
        levelProgressService.OnStageFailed += OnStageFailed;
        levelProgressService.OnStageCompleted += OnStageCompleted;
        _panel = await panelService.GetPanel<CheckpointPanel>(PanelName.CheckpointButton, container);
        _panel.Init(IsForAds);
        _panel.HideImmediately();
        _panel.OnGoToStageClicked += () => GoToStage().Forget();
        await jump.Initialize();
    }

    public void Dispose()
    {
        levelProgressService.OnStageFailed -= OnStageFailed;
        levelProgressService.OnStageCompleted -= OnStageCompleted;
        _attempt.CancelAndDisposeSafe();
        _countdown.CancelAndDisposeSafe();
    }

    public void BeginAttempt()
    {
        if (_panel == null)
            return;
        _attempt = new CancellationTokenSource();
        Bar.UpdateCheckpoint(CheckpointStage, !levelProgressService.IsBossInLevel && LastSavedStageIndex > 0);
        if (CanOffer)
            Offer(_panel);
    }

    public void EndAttempt()
    {
        Withdraw();
        _attempt.CancelAndDisposeSafe();
        _attempt = null;
    }

    public void Reset() => LastSavedStageIndex = 0;

    private void OnStageFailed(int stage)
    {
        if (LastSavedStageIndex < stage)
            LastSavedStageIndex = stage;
    }

    private void OnStageCompleted(int stage)
    {
        if (!levelProgressService.IsBossInLevel)
            Bar.UpdateCheckpoint(Math.Max(stage + 1, CheckpointStage), true);
    }

    private void Offer(CheckpointPanel panel)
    {
        _offered = CheckpointTerms.For(config.CheckpointConfig, generalProgressService.LevelShowNumber, CheckpointStage, levelProgressService.IsBossInLevel);
        panel.Show(_offered);
        analyticsService.CheckpointShowed(CheckpointStage + 1);
        (_countdown, _timeLeft) = (new CancellationTokenSource(), Countdown);
        world.Waits.EachFrame(CountDown, _countdown.Token);
    }

    private void CountDown()
    {
        _timeLeft -= Clock.StepLength * TimeScaleService.GetCurrentSpeed;
        _panel!.SetTimeoutFillImage(_timeLeft / Countdown);
        if (_timeLeft < 0)
            Withdraw();
    }

    /// <summary>A video that is still on its way would come too late.</summary>
    private void Withdraw()
    {
        if (_offered == null)
            return;
        CloseOffer();
        _panel!.StopRewardLoading();
    }

    private void CloseOffer()
    {
        _offered = null;
        _countdown.CancelAndDisposeSafe();
        _countdown = null;
        _panel!.Hide();
    }

    private async Task GoToStage()
    {
        if (_offered is not { } terms || !TryPay(terms))
            return;
        jump.GiveCoins(terms);
        var token = _attempt!.Token;
        analyticsService.CheckpointUsed(terms.StageIndex + 1, IsForAds);
        CloseOffer();
        await (terms.IsToBoss ? jump.ToBoss(CallBoss, token) : jump.ToStage(terms.StageIndex, token));
        jump.Reward(terms);
        OnCheckpointUsed?.Invoke();
    }

    private bool TryPay(CheckpointTerms terms)
    {
        if (IsForAds)
            return true;
        if (!fuel.HasEnoughCurrency(terms.FuelPrice))
        {
            fuelOfferService.ShowOffersKitPanel(needPause: true, isForced: true).Forget();
            return false;
        }
        fuel.Spend(terms.FuelPrice, FuelCurrencyOutcomePlaces.CheckpointUsage);
        return true;
    }

    private void CallBoss()
    {
        Bar.CompleteProgress();
        analyticsService.ChunkCompleted();
        OnBossCheckpointUsed?.Invoke();
    }
}

/// <summary>Remembers the farthest stage at which an attempt was lost, and offers a jump there when the next one begins.</summary>
public interface ICheckpointService
{
    /// <summary>The jump leads to the boss; whoever runs the battle has to call him.</summary>
    event Action? OnBossCheckpointUsed;

    /// <summary>A jump is over and has paid its rewards.</summary>
    event Action? OnCheckpointUsed;

    /// <summary>Whether the offer lies over the battle.</summary>
    bool IsOffering { get; }

    /// <summary>Once, with the mode.</summary>
    Task Initialize();

    /// <summary>At the beginning of a battle: plants the flag on the bar, and makes the offer if there is one to make.</summary>
    void BeginAttempt();

    /// <summary>With the end of the battle, however that came: the offer leaves, and a jump under way is broken off.</summary>
    void EndAttempt();

    /// <summary>Another level begins.</summary>
    void Reset();
}

/// <summary>Binds the checkpoints, which only the classic mode has.</summary>
public sealed class CheckpointInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<CheckpointJump>();
        container.Bind<CheckpointService>();
    }
}
