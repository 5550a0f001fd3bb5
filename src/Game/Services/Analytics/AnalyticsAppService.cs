using Zorvel.Services.Vexo;

namespace Zorvel.Services.Analytics;

/// <summary>Reports how far the start of the program came.</summary>
public sealed class AnalyticsAppService
{
    private bool _isTrackAppLoaded;

    public void TrackState(string eventParam) => VexoKit.trackEvent("bootstrap_state", eventParam);

    /// <summary>Once a run.</summary>
    public void TrackAppLoaded()
    {
        if (_isTrackAppLoaded)
            return;
        _isTrackAppLoaded = true;
        VexoKit.trackApplicationLoaded();
    }
}
