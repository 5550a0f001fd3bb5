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

/// <summary>Where the player stands in the no-ads tickets offer.</summary>
public sealed class NoAdsTicketsOfferData : TicketsOfferRecord
{
    [JsonProperty(Order = AfterFlags)] public bool isBought;
    [JsonProperty(Order = AfterPrice)] public NoAdsTicketsOfferContainer? currentOfferContainer;
    [JsonProperty(Order = Last)] public bool isPopUpShownAfterSecondStage;

    public override TicketsBundle? Bundle { get => currentOfferContainer; set => currentOfferContainer = (NoAdsTicketsOfferContainer?)value; }
}

/// <summary>Where the player stands in either offer of tickets. The orders keep the stored form, in which own fields lie between these.</summary>
public abstract class TicketsOfferRecord
{
    protected const int AfterFlags = -2;
    protected const int AfterPrice = 1;
    protected const int Last = 3;

    [JsonProperty(Order = AfterFlags - 1)] public bool isActivated;
    [JsonProperty(Order = AfterFlags - 1)] public bool isInitialized;
    public int viewedAdsCounter;
    public int viewedPopUPCounter;
    public DateTime firstViewedAdsTime;
    public DateTime timeToRefresh;
    public ShopData? currentTargetShopData;
    public ShopTag currentPriceMultiplierTag;
    [JsonProperty(Order = AfterPrice + 1)] public int lastShowedLevel = -1;
    [JsonProperty(Order = AfterPrice + 1)] public DateTime nextAvailablePopUpTime;
    [JsonProperty(Order = AfterPrice + 1)] public int popUpCooldownIndex;

    /// <summary>What the product of the window gives.</summary>
    [JsonIgnore]
    public abstract TicketsBundle? Bundle { get; set; }

    public void FirstInit(DateTime now)
    {
        if (isInitialized)
            return;

        currentPriceMultiplierTag = ShopTag.Step1;
        nextAvailablePopUpTime = now;
        isInitialized = true;
    }

    /// <summary>Forgets the videos that were counted and the pauses between popups.</summary>
    public void AllowPopups(DateTime now) => (viewedAdsCounter, nextAvailablePopUpTime, popUpCooldownIndex) = (0, now, 0);
}

/// <summary>What one step of an offer of tickets gives, and the product that sells it.</summary>
public abstract class TicketsBundle
{
    private const int First = -2;

    [JsonProperty(Order = First)] public string LinkedProduct = "";
    [JsonProperty(Order = First)] public int TicketsReward;

    public virtual IEnumerable<(CurrencyType Currency, int Count)> Contents() => [(CurrencyType.AdsTickets, TicketsReward)];
}

/// <summary>A step of the tickets offer: tickets, and more on top.</summary>
public sealed class TicketsOfferContainer : TicketsBundle
{
    public int GemsReward;
    public int KeysReward;
    public int GearsReward;
    public int FuelReward;

    public override IEnumerable<(CurrencyType Currency, int Count)> Contents() =>
    [
        .. base.Contents(), (CurrencyType.HardCurrency, GemsReward), (CurrencyType.BossKey, KeysReward), (CurrencyType.Gears, GearsReward),
        (CurrencyType.Fuel, FuelReward),
    ];
}

/// <summary>A step of the no-ads tickets offer: tickets alone.</summary>
public sealed class NoAdsTicketsOfferContainer : TicketsBundle;
