namespace Zorvel.Data;

/// <summary>Where the player stands in the tickets offer.</summary>
public sealed class TicketsOfferData
{
    public bool isActivated;
    public bool isInitialized;
    public int viewedAdsCounter;
    public int viewedPopUPCounter;
    public DateTime firstViewedAdsTime;
    public DateTime timeToRefresh;
    public ShopData? currentTargetShopData;
    public ShopTag currentPriceMultiplierTag;
    public TicketsOfferContainer? currentOfferContainer;
    public int lastShowedLevel = -1;
    public DateTime nextAvailablePopUpTime;
    public int popUpCooldownIndex;
    public bool isPreviousBought;
    public bool isActivatedOnce;

    public void FirstInit(DateTime now)
    {
        if (isInitialized)
            return;

        currentPriceMultiplierTag = ShopTag.Step1;
        nextAvailablePopUpTime = now;
        isInitialized = true;
    }
}
