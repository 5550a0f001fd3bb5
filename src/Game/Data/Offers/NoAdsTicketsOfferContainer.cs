namespace Zorvel.Data;

/// <summary>A step of the no-ads tickets offer: tickets alone.</summary>
public sealed class NoAdsTicketsOfferContainer : TicketsBundle;
