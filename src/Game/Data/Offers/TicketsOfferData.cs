using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>Where the player stands in the tickets offer.</summary>
public sealed class TicketsOfferData : TicketsOfferRecord
{
    [JsonProperty(Order = AfterPrice)] public TicketsOfferContainer? currentOfferContainer;
    [JsonProperty(Order = Last)] public bool isPreviousBought;
    [JsonProperty(Order = Last)] public bool isActivatedOnce;

    public override TicketsBundle? Bundle { get => currentOfferContainer; set => currentOfferContainer = (TicketsOfferContainer?)value; }
}
