using Zorvel.Services;

namespace Zorvel.Offers;

/// <summary>Tells how long an offer still runs, also while the game stands still. It stops at nothing.</summary>
public sealed class Countdown : UiComponent, IUpdate
{
    private const long IsOver = -1;

    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly OfferChanges _changes = null!;

    private Func<TimeSpan>? _leftTime;
    private long? _shownSeconds;

    public required Label Text { get; init; }

    /// <summary>Whether the last hour is counted in seconds.</summary>
    public bool ShowsSeconds { get; set; } = true;

    public void Follow(Func<TimeSpan> leftTime)
    {
        (_leftTime, _shownSeconds) = (leftTime, null);
        Update();
    }

    public void Update()
    {
        if (_leftTime == null)
            return;
        var seconds = Math.Max(IsOver, (long)Math.Floor(_leftTime().TotalSeconds));
        if (seconds == _shownSeconds)
            return;
        _shownSeconds = seconds;
        if (seconds == IsOver)
            _changes.Tell();
        Text.Text = LocalizationUtility.GetNormalizedTimer(TimeSpan.FromSeconds(Math.Max(0, seconds)), _localization, ShowsSeconds);
    }
}
