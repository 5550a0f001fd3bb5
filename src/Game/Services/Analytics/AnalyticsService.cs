using Zorvel.Offers;
using Zorvel.Services.Vexo;

namespace Zorvel.Services.Analytics;

/// <summary>Reports what happens in a game mode.</summary>
public sealed class AnalyticsService(INoAdsPremiumService noAdsPremiumService)
{
    /// <summary>An offer to watch a video was shown.</summary>
    public void TrackRewardOffer(string place)
    {
        if (!noAdsPremiumService.IsActive())
            VexoKit.trackRewardedOffer(place, "");
    }
}
