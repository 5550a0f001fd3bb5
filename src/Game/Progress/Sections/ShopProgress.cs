using Zorvel.Framework.Vexo;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

public sealed class ShopProgress() : ProgressSection<ShopModel>(ProgressType.Shop), IShopProgress
{
    public bool IsNoAdsOfferWasShownAfterInterstitial
    {
        get => Model.IsNoAdsOfferWasShownAfterInterstitial;
        set => Save(ref Model.IsNoAdsOfferWasShownAfterInterstitial, value);
    }

    public bool IsStarterPackShowed(int level) => Model.StarterPackShowed.Contains(level);

    public bool IsNoAdsShowed(int level) => Model.NoAdsOfferWasShownAfterStage.Contains(level);

    public void SetStarterPackShowed(int level) => Remember(Model.StarterPackShowed, level);

    public void SetNoAdsShowed(int level) => Remember(Model.NoAdsOfferWasShownAfterStage, level);

    protected override void AfterSet(bool notify)
    {
        if (Model.NoAdsPremiumData.IsBought && !VexoKit.isPremium)
            VexoKit.enablePremium();
        base.AfterSet(notify);
    }

    private void Remember(List<int> shown, int level)
    {
        if (shown.Contains(level))
            return;
        shown.Add(level);
        Save();
    }
}
