using Newtonsoft.Json;

namespace Zorvel.Data;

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
