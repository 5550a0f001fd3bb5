using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Rewards;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.StarterPack;

/// <inheritdoc cref="IStarterPackService"/>
public sealed class StarterPackService(
    World world, IConfigService configService, IShopProgress shopProgress, StarterPackConfig pack, RewardsCreator rewardsCreator)
    : IStarterPackService, IPurchaseGrant
{
    public ShopData? Product => configService.ShopProductsConfig.Products.Find(static product => product.Type == ShopType.StarterPackOffer);

    private StarterPackData Data => shopProgress.Model.StarterPackData;

    public bool CanShow() => Data is { IsBought: false, IsTimerActivated: true } && GetLeftTime() > TimeSpan.Zero;

    public TimeSpan GetLeftTime() => Data.ExpireDate - world.Clock.Now;

    public void StartTimer(int period)
    {
        if (Data.IsBought || Data.IsTimerActivated)
            return;
        (Data.ExpireDate, Data.IsTimerActivated) = (world.Clock.Now.AddHours(period), true);
        shopProgress.SaveData(true);
    }

    public bool Grants(ShopType type) => type == ShopType.StarterPackOffer;

    public Goods Grant(Purchase purchase)
    {
        Data.IsBought = true;
        return new(rewardsCreator.CreateRewards(pack.Rewards));
    }
}
