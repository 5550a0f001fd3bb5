using System.Globalization;
using Zorvel.Framework.Ui;
using Zorvel.Progress;

namespace Zorvel.Ui.Widgets;

/// <summary>Counts down to a stored point in time, also across restarts of the game.</summary>
public sealed class CooldownTimer : BaseWindow
{
    private const float Refresh = 0.5f;

    private string? _key;

    /// <summary>True when a countdown starts, false when it ends.</summary>
    public event Action<bool>? OnCooldownStateChanged;

    public required TimeText RemainingTime { get; init; }

    public bool IsTimerRunning => World.Clock.Now < EndTime;

    /// <summary>Read anew each time, since it moves when the clock is set back.</summary>
    private DateTime EndTime => _key == null ? DateTime.MinValue : World.Storage.GetTimeout(_key);

    public void ContinueTimerIfExist(string key)
    {
        _key = key;
        if (IsTimerRunning)
            CountDown().Forget();
    }

    public void StartTimer(string key, DateTime endTime)
    {
        World.Storage.SetTimeout(key, endTime);
        _key = key;
        CountDown().Forget();
    }

    private async Task CountDown()
    {
        OnCooldownStateChanged?.Invoke(true);
        while (IsTimerRunning)
        {
            RemainingTime.SetTime(EndTime - World.Clock.Now);
            await World.Waits.Seconds(Refresh, DestroyToken);
        }
        OnCooldownStateChanged?.Invoke(false);
    }
}

/// <summary>Shows how long something still takes. Whole days are left out.</summary>
public sealed class TimeText : UiComponent
{
    public required Label Text { get; init; }

    public void SetTime(TimeSpan span) => Text.Text = Write(span);

    public static string Write(TimeSpan span) => span.ToString(
        span.Hours > 0 ? @"hh\:mm\:ss" : span.Minutes > 0 ? @"mm\:ss" : @"m\:ss", CultureInfo.InvariantCulture);
}
