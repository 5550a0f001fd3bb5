/*
 * Writes analytics events to the log as readable text and sends nothing itself; both entry points
 * share one switch and one formatter.
 */
using Zorvel.DevTools;
using Zorvel.Framework.Logging;

namespace Zorvel.Services.Analytics;

/// <summary>Shows testers what is sent, while their switch is on. Only texts that say something are written.</summary>
internal sealed class AnalyticsLog(IDebugSettings debugSettings)
{
    /// <summary>
    /// Read once at construction, so a later change of the switch reaches only new instances.
    /// </summary>
    private readonly bool _isLogging = debugSettings.Get(DebugConst.ANALYTICS_KEY, false);

    public void LogEvent(string eventName, params object?[] eventParams)
    {
        if (_isLogging)
            Log.Analytics.Info($"[$$]\n name: {eventName},\n {Join(eventParams)}");
    }

    public void LogTagEvent(string eventName, string? tag, params object?[] eventParams)
    {
        if (_isLogging)
            Log.Analytics.Info($"[$$]\n name: {eventName}, \n tag: {tag}, \n {Join(eventParams)}");
    }

    /// <summary>
    /// Numbered before filtering, so positions survive: ("a", null, 5, "b") gives param1: a and
    /// param4: b, since 5 is no string.
    /// </summary>
    private static string Join(object?[] eventParams) => string.Join(",\n ", eventParams
        .Select((value, index) => (Text: value as string, Number: index + 1))
        .Where(param => !string.IsNullOrEmpty(param.Text))
        .Select(param => $"param{param.Number}: {param.Text}"));
}
