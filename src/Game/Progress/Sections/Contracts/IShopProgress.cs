using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>The saved purchases and offers.</summary>
public interface IShopProgress : IPersistent
{
    ShopModel Model { get; }
    bool IsNoAdsOfferWasShownAfterInterstitial { get; set; }
    bool IsStarterPackShowed(int level);
    bool IsNoAdsShowed(int level);
    void SetStarterPackShowed(int level);
    void SetNoAdsShowed(int level);
}
