/*
 * Extends the shared ticket offer record with the no-ads fields, slotted between the base's fields
 * by JSON order, and exposes the typed container through Bundle.
 */
using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>Where the player stands in the no-ads tickets offer.</summary>
public sealed class NoAdsTicketsOfferData : TicketsOfferRecord
{
    /// <summary>
    /// AfterFlags is -2: behind the base flags at -3, ahead of fields without an order, which
    /// Json.NET treats as -1.
    /// </summary>
    [JsonProperty(Order = AfterFlags)] public bool isBought;
    [JsonProperty(Order = AfterPrice)] public NoAdsTicketsOfferContainer? currentOfferContainer;
    [JsonProperty(Order = Last)] public bool isPopUpShownAfterSecondStage;

    /// <summary>
    /// The setter accepts null, but a bundle of another kind, such as TicketsOfferContainer, makes
    /// the cast throw.
    /// </summary>
    public override TicketsBundle? Bundle { get => currentOfferContainer; set => currentOfferContainer = (NoAdsTicketsOfferContainer?)value; }
}
