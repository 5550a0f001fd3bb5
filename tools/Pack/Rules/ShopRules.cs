/*
 * Checks the shop's products and the cards that show them. Check first tests the product rows,
 * then that the needed types have products, then hands over to CheckLayout, which looks up the
 * product of each card outside the portal and lets FlawOf name at most one flaw per card. The set
 * of offer types already seen is shared by the cards of one run.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Pack.Rules;

internal static class ShopRules
{
    private const string Products = "shop/products.csv";
    private const string Layout = "shop/layout.csv";

    private static readonly string[] Sections = [ShopSections.Portal, ShopSections.Gems, ShopSections.Keys, ShopSections.Fuel, ShopSections.Tickets];

    private static readonly ShopType[] Needed =
    [
        ShopType.GemsCurrency, ShopType.BossKeyCurrency, ShopType.FuelCurrency, ShopType.AdsTicketCurrency,
        ShopType.NoAdsPremiumOffer, ShopType.StarterPackOffer, ShopType.GameBoostOffer,
        ShopType.RewardGems, ShopType.RewardFuel,
    ];

    public static void Check(Configs configs, Complaints complaints)
    {
        var products = configs.Get<ShopProductsConfig>();
        complaints.NoneTwice(Products, "PRODUCT_ID", products.Products.Select(product => product.ProductId));
        foreach (var (index, product) in products.Products.Index())
        {
            if (product.Type == ShopType.None)
                complaints.Cell(Products, index, "TYPE", "a product needs a type");
            // A reward is judged by its count and not by its price, all else by its price; both
            // failures land in the PRICE column.
            if (product.IsReward() ? product.RewardCount <= 0 : product.Price <= 0)
                complaints.Cell(Products, index, "PRICE", "a product needs a price, a reward a REWARD_COUNT");
        }

        foreach (var type in Needed.Where(type => products.GetData(type).Count == 0))
            complaints.Table(Products, $"{type} has no row");

        CheckLayout(configs.Get<ShopMetaConfig>(), products, complaints);
        if (configs.Get<ShopParam>().GameBoostAfterLevel.Length < 2)
            complaints.Parameter("shop/parameters.csv", nameof(ShopParam.GameBoostAfterLevel), "at least two levels are needed, as a single one never counts");
    }

    private static void CheckLayout(ShopMetaConfig layout, ShopProductsConfig products, Complaints complaints)
    {
        var sections = layout.AllSections();
        foreach (var id in Sections.Where(id => sections.All(section => section.Id != id)))
            complaints.Table(Layout, $"the section {id} is missing");

        // No portal card at all passes this test; the one above asks only for the section.
        if (layout.Meta().Count(card => card.LayoutType == ShopLayoutType.PortalLayout) > 1)
            complaints.Table(Layout, "there is only one portal");

        // Filled by FlawOf as the cards go by, so of two cards for one vertical offer the later
        // one is reported.
        var offers = new HashSet<ShopType>();
        foreach (var card in layout.Meta().Where(card => card.LayoutType != ShopLayoutType.PortalLayout))
        {
            // The pattern matches only when FlawOf returns a value. Its arms depend on their
            // order: the null arm comes first, so the later ones can use the product, and a wide
            // pack with a differing layout falls through to the offer and picture tests. The row
            // is looked up by id because the loop runs over a filtered list without table
            // positions.
            if (FlawOf(card, products.GetData(card.ProductId), offers) is var (column, flaw))
                complaints.Cell(Layout, complaints.IndexOf(Layout, "PRODUCT_ID", card.ProductId), column, flaw);
        }
    }

    /// <param name="offers">The kinds that have their card already.</param>
    private static (string Column, string Flaw)? FlawOf(ShopMeta card, ShopData? product, HashSet<ShopType> offers) => product?.Type.Layout() switch
    {
        null => ("PRODUCT_ID", $"products.csv has no {card.ProductId}"),
        ShopLayoutType.None => ("PRODUCT_ID", $"the shop has no card for {product.Type}"),
        var shelf when shelf != card.LayoutType && !card.IsWidePack(product.Type) => ("LAYOUT_TYPE", $"the card of {card.ProductId} needs {shelf}"),
        ShopLayoutType.VerticalOfferLayout => offers.Add(product.Type) ? null : ("PRODUCT_ID", $"{product.Type} has its card already"),
        _ => card.IconType == ShopIconType.None ? ("ICON_TYPE", $"{card.ProductId} needs a picture") : null,
    };
}
