namespace Zorvel.Data;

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
