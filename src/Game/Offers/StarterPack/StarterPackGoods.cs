using Zorvel.Data;

namespace Zorvel.Offers.StarterPack;

/// <summary>The tiles on which the starter pack shows what it holds.</summary>
public sealed record StarterPackGoods(CurrencyTiles Currencies, PrizeTile Designs)
{
    /// <summary>How many times its price the pack is said to be worth.</summary>
    public const float Worth = 7.5f;

    public void Show(StarterPackConfig pack)
    {
        Currencies.Show(pack.Rewards.OfType<CurrencyReward>().Select(static reward => (reward.CurrencyType, reward.Count)));
        Designs.Show(pack.Rewards.OfType<ItemDesignRewardRandomRange>().Sum(static designs => designs.ItemDesignsRange.X));
    }
}
