using Zorvel.Framework.Vexo;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

public sealed class ShopProgress() : ProgressSection<ShopModel>(ProgressType.Shop), IShopProgress
{
    public bool IsStarterPackShowed(int level) => Model.StarterPackShowed.Contains(level);

    public void SetStarterPackShowed(int level)
    {
        if (IsStarterPackShowed(level))
            return;
        Model.StarterPackShowed.Add(level);
        Save();
    }

    protected override void AfterSet(bool notify)
    {
        if (Model.NoAdsPremiumData.IsBought && !VexoKit.isPremium)
            VexoKit.enablePremium();
        base.AfterSet(notify);
    }
}
