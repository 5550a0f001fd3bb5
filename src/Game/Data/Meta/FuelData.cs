namespace Zorvel.Data;

/// <summary>When fuel last came in, as the fuel service writes it.</summary>
public sealed class FuelData
{
    public string? LastFuelReceivedTime;
}

/// <summary>Where the player stands in the fuel offers.</summary>
public sealed class FuelOfferData
{
    public string? OfferLastBoughtDate;
    public string? LastStartActiveTime;
    public bool offersKitWasShown;
    public bool wasOfferShowSuccessful;
    public ShopTag currentOfferTag;
    public int lastOfferShowLevel;
}
