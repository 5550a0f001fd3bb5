namespace Zorvel.Data;

/// <summary>One product of the shop, linked to the store by its id.</summary>
public sealed class ShopData
{
    public string ProductId = "";
    public float Price;
    public ShopType Type;
    public int Count;
    public int Period;
    public ShopTag Tag;
    public int RewardCount;

    /// <summary>Whether this is given for watching ads instead of being sold.</summary>
    public bool IsReward() => Type is ShopType.RewardGems or ShopType.RewardFuel;
}

/// <summary>What a shop product sells; there is no 2.</summary>
public enum ShopType
{
    None = 0,
    GemsCurrency = 1,
    BossKeyCurrency = 3,
    NoAdsPremiumOffer = 4,
    NoAdsBaseOffer = 5,
    NoAdsDeltaOffer = 6,
    StarterPackOffer = 7,
    GameBoostOffer = 8,
    DailyOffer = 9,
    EvoPackOffer = 10,
    FuelCurrency = 11,
    FuelPack = 12,
    FuelOffer = 13,
    AdsTicketCurrency = 14,
    NoAdsTicketsOffer = 15,
    TicketsOffer = 16,
    RewardGems = 17,
    RewardFuel = 18,
}

/// <summary>Marks a product for a doubled first purchase, a benefit badge, or its place in a series of offers.</summary>
public enum ShopTag
{
    None = 0,
    FirstPurchaseX2 = 1,
    BaseBenefitValue = 2,
    BenefitAutoCalculated = 3,
    X1 = 4,
    X1_5 = 5,
    X2 = 6,
    Step1 = 7,
    Step2 = 8,
    Step3 = 9,
    Step4 = 10,
    Step5 = 11,
    Step6 = 12,
    FirstFree = 13,
}

/// <summary>How the cards of a shop section are arranged.</summary>
public enum ShopLayoutType
{
    None = 0,
    VerticalOfferLayout = 1,
    VerticalRewardLayout = 2,
    GridLayout = 3,
    PortalLayout = 4,
}

/// <summary>The pictures a product card can show.</summary>
public enum ShopIconType
{
    None = 0,
    Gems4 = 1,
    Gems5 = 2,
    Gems7 = 3,
    Gems9 = 4,
    GemsBag = 5,
    GemsBox = 6,
    GemsMany = 7,
    Key1 = 8,
    Key2 = 9,
    KeyMany = 10,
    Fuel1 = 11,
    Fuel2 = 12,
    Fuel3 = 13,
    Fuel4 = 14,
    Tickets1 = 15,
    Tickets2 = 16,
    Tickets3 = 17,
}
