namespace Zorvel.Data;

/// <summary>Where the player stands in the no-ads tickets offer.</summary>
public sealed class NoAdsTicketsOfferData
{
    public bool isActivated;
    public bool isInitialized;
    public bool isBought;
    public int viewedAdsCounter;
    public int viewedPopUPCounter;
    public DateTime firstViewedAdsTime;
    public DateTime timeToRefresh;
    public ShopData? currentTargetShopData;
    public ShopTag currentPriceMultiplierTag;
    public NoAdsTicketsOfferContainer? currentOfferContainer;
    public int lastShowedLevel = -1;
    public DateTime nextAvailablePopUpTime;
    public int popUpCooldownIndex;
    public bool isPopUpShownAfterSecondStage;

    public void FirstInit(DateTime now)
    {
        if (isInitialized)
            return;

        currentPriceMultiplierTag = ShopTag.Step1;
        nextAvailablePopUpTime = now;
        isInitialized = true;
    }
}
