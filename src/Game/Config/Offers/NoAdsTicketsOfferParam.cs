namespace Zorvel.Config;

/// <summary>When the no-ads tickets offer is shown.</summary>
public sealed class NoAdsTicketsOfferParam
{
    public float OfferValidityPeriod;
    public int ViewedAdsToShowPopup;
    public float PeriodForViewedAds;
    public int[] PopUpCooldowns = [];
    public int PopUpShowCountToDowngrade;
}
