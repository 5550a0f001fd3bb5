using Zorvel.Framework.Builds;
using Zorvel.Framework.Vexo;

namespace Zorvel.Services.Analytics;

/// <summary>Tells analytics how the program starts.</summary>
public sealed class AnalyticsAppService(IDebugSettings debugSettings)
{
    private readonly AnalyticsLog _log = new(debugSettings);
    private bool _isTrackAppLoaded;

    public void TrackState(string eventParam)
    {
        VexoKit.trackEvent("bootstrap_state", eventParam);
        _log.LogEvent("bootstrap_state", eventParam);
    }

    /// <summary>Only the first call of a run counts.</summary>
    public void TrackAppLoaded()
    {
        if (_isTrackAppLoaded)
            return;
        _isTrackAppLoaded = true;
        VexoKit.trackApplicationLoaded();
    }
}
