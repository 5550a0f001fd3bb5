using Zorvel.Framework.Pauses;
using Zorvel.Progress;
using Zorvel.Services.Ads;

namespace Zorvel.Offers.Boost;

/// <summary>Runs battles at the chosen speed, and uses up the trial meanwhile. Outside a battle, and during a video, the trial rests.</summary>
public sealed class GameBoostRule(GameBoostService boost, AdsService ads, IShopProgress shopProgress) : IInitializable, IDisposable
{
    private CancellationTokenSource? _csTimer;
    private bool _isInBattle;

    /// <summary>The boost has just been taken away.</summary>
    public event Action? OnTrialEnded;

    public void Initialize()
    {
        ads.OnRewardStarted += StopTimer;
        ads.OnRewardEnded += TryStartTimer;
        boost.OnOfferBought += Apply;
        boost.OnTimerUpdated += OnTimerUpdated;
    }

    public void Dispose() => StopTimer();

    public void EnableBoost()
    {
        _isInBattle = true;
        Apply();
    }

    /// <summary>The player's choice is kept for the next battle.</summary>
    public void DisableBoost()
    {
        _isInBattle = false;
        Apply();
    }

    public void NextStep()
    {
        boost.NextStep();
        Apply();
    }

    private void Apply()
    {
        TimeScaleService.ChangeGameSped(_isInBattle ? boost.CurrentSpeed() : 1);
        TryStartTimer();
    }

    private void TryStartTimer()
    {
        StopTimer();
        if (_isInBattle && boost.IsSwitchedOn && boost.IsTrialActive())
            boost.RunUpdateTimer(_csTimer = new CancellationTokenSource());
    }

    /// <summary>Saves the time that was used.</summary>
    private void StopTimer()
    {
        if (_csTimer == null)
            return;
        _csTimer.Cancel();
        _csTimer = null;
        shopProgress.SaveData(true);
    }

    private void OnTimerUpdated(bool isOver, TimeSpan timeRemaining)
    {
        if (!isOver)
            return;
        boost.EndTrial();
        Apply();
        OnTrialEnded?.Invoke();
    }
}
