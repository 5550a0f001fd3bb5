using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Rewards;
using Zorvel.Progress;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.StarterPack;

/// <summary>The pack for new players: on sale once, for some days from its first popup.</summary>
public sealed class StarterPackService(
    World world, IConfigService configService, IShopProgress shopProgress, StarterPackConfig pack, RewardsCreator rewardsCreator)
    : IPurchaseGrant
{
    /// <summary>None if the catalogue has none.</summary>
    public ShopData? Product => configService.ShopProductsConfig.Products.Find(static product => product.Type == ShopType.StarterPackOffer);

    private StarterPackData Data => shopProgress.Model.StarterPackData;

    /// <summary>Whether its time has begun and still runs, and it is not bought.</summary>
    public bool CanShow() => Data is { IsBought: false, IsTimerActivated: true } && GetLeftTime() > TimeSpan.Zero;

    /// <summary>Negative after the end.</summary>
    public TimeSpan GetLeftTime() => Data.ExpireDate - world.Clock.Now;

    /// <summary>Only the first call counts.</summary>
    /// <param name="period">In hours.</param>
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
