using System.Globalization;

namespace Zorvel.Ui.Widgets;

/// <summary>Shows how long something still takes. Whole days are left out.</summary>
public sealed class TimeText : UiComponent
{
    public required Label Text { get; init; }

    public void SetTime(TimeSpan span) => Text.Text = Write(span);

    public static string Write(TimeSpan span) => span.ToString(
        span.Hours > 0 ? @"hh\:mm\:ss" : span.Minutes > 0 ? @"mm\:ss" : @"m\:ss", CultureInfo.InvariantCulture);
}
