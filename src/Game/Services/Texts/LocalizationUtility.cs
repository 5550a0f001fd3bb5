namespace Zorvel.Services;

/// <summary>Writes times in the player's language.</summary>
public static class LocalizationUtility
{
    /// <summary>The two largest units, such as "01d 03h"; below an hour the minutes, and the seconds if asked for.</summary>
    public static string GetNormalizedTimer(TimeSpan time, ILocalization localization, bool needSeconds)
    {
        if (time.Days > 0)
            return $"{Part(time.Days, Localization.Time.DAYS)} {Part(time.Hours, Localization.Time.HOURS)}";
        var minutes = Part(time.Minutes, Localization.Time.MINUTES);
        if (time.Hours > 0)
            return $"{Part(time.Hours, Localization.Time.HOURS)} {minutes}";
        return needSeconds ? $"{minutes} {Part(time.Seconds, Localization.Time.SECONDS)}" : minutes;

        string Part(int number, string unit) => $"{number:00}{localization.Localize(unit)}";
    }
}
