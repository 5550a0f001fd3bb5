namespace Zorvel.Config;

/// <summary>When the tickets offer is shown.</summary>
public sealed class TicketsOfferParam
{
    public float OfferValidityPeriod;
    public int ViewedAdsToShowPopup;
    public float PeriodForViewedAds;
    public int[] PopUpCooldowns = [];
    public int PopUpShowCountToDowngrade;
}
