/*
 * Holds the offer tables against the shop's product list. Check loads the shop once and passes it
 * on: the three step offers need one product per step tag and a row per product, evolution packs
 * need a fixed trio of tags, and daily rewards must match the daily products in number. The two
 * pop-up cooldown lists only have to be non-empty.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Pack.Rules;

internal static class OfferRules
{
    private static readonly ShopTag[] Steps =
        [ShopTag.Step1, ShopTag.Step2, ShopTag.Step3, ShopTag.Step4, ShopTag.Step5, ShopTag.Step6];

    public static void Check(Configs configs, Complaints complaints)
    {
        var shop = configs.Get<ShopProductsConfig>();
        var tickets = configs.Get<AdsTicketsOfferConfig>();
        CheckSteps("offers/fuel-offers.csv", "LINKED_PRODUCTS", shop, ShopType.FuelOffer, Steps, complaints);
        // The no-ads offer has only Step1 to Step3; the range makes a shorter array of the same
        // ladder.
        CheckSteps("offers/no-ads-tickets.csv", "LINKED_PRODUCT", shop, ShopType.NoAdsTicketsOffer, Steps[..3], complaints);
        CheckSteps("offers/tickets.csv", "LINKED_PRODUCT", shop, ShopType.TicketsOffer, Steps, complaints);
        CheckCooldowns("offers/no-ads-tickets-parameters.csv", tickets.NoAdsParam.PopUpCooldowns, complaints);
        CheckCooldowns("offers/tickets-parameters.csv", tickets.TicketsParam.PopUpCooldowns, complaints);
        CheckEvolutionPacks(configs.Get<EvoPackOfferConfig>(), shop, complaints);

        var steps = configs.Get<DailyOfferConfig>().Rewards.Count;
        var sold = shop.GetData(ShopType.DailyOffer).Count;
        // Equal counts are not enough, as 0 rewards for 0 products would pass without the first
        // test.
        if (steps == 0 || steps != sold)
            complaints.Table("offers/daily-offer-rewards.csv", $"{steps} rewards for {sold} daily offers in products.csv");
    }

    /// <summary>Each step of the price ladder is one product, and each product has its row.</summary>
    private static void CheckSteps(
        string file, string column, ShopProductsConfig shop, ShopType type, ShopTag[] steps, Complaints complaints)
    {
        var products = shop.GetData(type);
        // Both a missing and a doubled tag fail, since the count must be exactly 1.
        foreach (var step in steps.Where(step => products.Count(product => product.Tag == step) != 1))
            complaints.Table("shop/products.csv", $"{type} needs one product with the tag {step}");
        complaints.OneEach(file, column, complaints.Texts(file, column), products.Select(product => product.ProductId));
    }

    private static void CheckCooldowns(string file, int[] cooldowns, Complaints complaints)
    {
        if (cooldowns.Length == 0)
            complaints.Parameter(file, nameof(TicketsOfferParam.PopUpCooldowns), "at least one value is needed");
    }

    private static void CheckEvolutionPacks(EvoPackOfferConfig offer, ShopProductsConfig shop, Complaints complaints)
    {
        foreach (var (index, pack) in offer.Rewards.Index())
        {
            // An unknown id yields a null tag, which breaks the match just like a wrong tag. The
            // order counts too: X2, X1_5, X1 is refused.
            var tags = pack.LinkedProducts.Select(id => shop.GetData(id)?.Tag);
            if (!tags.SequenceEqual([ShopTag.X1, ShopTag.X1_5, ShopTag.X2]))
                complaints.Cell("offers/evolution-packs.csv", index, "LINKED_PRODUCTS", "three products with the tags X1, X1.5 and X2 are needed");
        }

        if (offer.Rewards.Count != 5)
            complaints.Table("offers/evolution-packs.csv", "five packs are needed");
    }
}
