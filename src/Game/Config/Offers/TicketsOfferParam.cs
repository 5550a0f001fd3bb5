namespace Zorvel.Config;

/// <summary>When an offer of tickets is shown.</summary>
public sealed class TicketsOfferParam
{
    public float OfferValidityPeriod;
    public int ViewedAdsToShowPopup;
    public float PeriodForViewedAds;
    public int[] PopUpCooldowns = [];
    public int PopUpShowCountToDowngrade;
}
