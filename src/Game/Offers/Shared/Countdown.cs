using Zorvel.Services;

namespace Zorvel.Offers;

/// <summary>Tells how long an offer still runs, also while the game stands still. It stops at nothing.</summary>
public sealed class Countdown : UiComponent, IUpdate
{
    [Inject] private readonly ILocalization _localization = null!;

    private Func<TimeSpan>? _leftTime;
    private long _shownSeconds;

    public required Label Text { get; init; }

    /// <summary>Whether the last hour is counted in seconds.</summary>
    public bool ShowsSeconds { get; set; } = true;

    public void Follow(Func<TimeSpan> leftTime)
    {
        (_leftTime, _shownSeconds) = (leftTime, -1);
        Update();
    }

    public void Update()
    {
        if (_leftTime == null)
            return;
        var seconds = Math.Max(0, (long)_leftTime().TotalSeconds);
        if (seconds == _shownSeconds)
            return;
        _shownSeconds = seconds;
        Text.Text = LocalizationUtility.GetNormalizedTimer(TimeSpan.FromSeconds(seconds), _localization, ShowsSeconds);
    }
}
