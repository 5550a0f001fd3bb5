using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Offers.EvolutionPack;

/// <summary>The sizes of the evolution pack, from the smallest to the largest, and the products that sell them.</summary>
public sealed class EvoPackBundles(IConfigService config, WeaponLevelingService leveling, WeaponLevelingTreeCreator tree)
{
    private List<EvoPackOfferContainer> Bundles => config.EvoPackOfferConfig.Rewards;

    public static RewardData RewardsOf(EvoPackOfferContainer bundle, WeaponType weapon) => new()
    {
        CurrencyRewards =
        [
            new() { CurrencyType = CurrencyType.Gears, Count = bundle.GearsReward },
            new() { CurrencyType = CurrencyType.HardCurrency, Count = bundle.GemsReward },
        ],
        WeaponLevelingDetailsRewards = [new() { weaponType = weapon, count = bundle.DetailsReward }],
    };

    /// <summary>The smallest with which the player can pay the way to the weapon's next evolution, else the largest.</summary>
    /// <param name="rewardIndex">From 0 on it chooses instead.</param>
    /// <returns>None without a weapon, or for one that has all its evolutions.</returns>
    public EvoPackOfferContainer? Choose(WeaponType weapon, int rewardIndex, out int evolutionIndex)
    {
        evolutionIndex = 0;
        if (weapon == WeaponType.None || !leveling.HasClosedEvolution(weapon))
            return null;
        var prices = tree.CalculateRequiredForNextEvolution(weapon, out evolutionIndex);
        return rewardIndex >= 0 ? Bundles[rewardIndex] : Bundles.Find(Suffices) ?? Bundles[^1];

        bool Suffices(EvoPackOfferContainer bundle) =>
            Covers(CurrencyType.GunDetails, bundle.DetailsReward) && Covers(CurrencyType.Gears, bundle.GearsReward)
            && Covers(CurrencyType.HardCurrency, bundle.GemsReward);

        bool Covers(CurrencyType currency, int given) =>
            leveling.HasEnoughCurrency(currency, weapon, prices.Where(price => price.currencyType == currency).Sum(static price => price.price) - given);
    }

    /// <summary>That of a price step, else any of the bundle's; an empty one if the catalogue has none.</summary>
    /// <param name="purchaseIndex">From 0 on it chooses instead.</param>
    public ShopData ProductOf(EvoPackOfferContainer bundle, ShopTag step, int purchaseIndex)
    {
        var linked = config.ShopProductsConfig.Products.Where(product => bundle.LinkedProducts.Contains(product.ProductId)).ToList();
        return purchaseIndex >= 0
            ? linked.First(product => product.ProductId == bundle.LinkedProducts[purchaseIndex])
            : linked.Find(product => product.Tag == step) ?? linked.FirstOrDefault() ?? new ShopData();
    }

    /// <summary>The smallest for a product that no bundle names any more.</summary>
    public EvoPackOfferContainer SoldAs(string? productId) => Bundles.Find(bundle => bundle.LinkedProducts.Contains(productId)) ?? Bundles[0];
}
