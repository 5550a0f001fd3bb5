namespace Zorvel.Config;

/// <summary>The two offers that sell ads tickets.</summary>
public sealed class AdsTicketsOfferConfig
{
    public NoAdsTicketsOfferConfig NoAdsConfig = new();
    public TicketsOfferParam NoAdsParam = new();
    public TicketsOfferConfig TicketsConfig = new();
    public TicketsOfferParam TicketsParam = new();
}
