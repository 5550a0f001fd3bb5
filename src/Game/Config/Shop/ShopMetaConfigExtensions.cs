using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Finds product cards and sections of the shop window.</summary>
public static class ShopMetaConfigExtensions
{
    /// <summary>The cards of all tabs in the order in which they are shown.</summary>
    public static List<ShopMeta> Meta(this ShopMetaConfig config) =>
        [.. config.AllSections().SelectMany(section => section.Data)];

    public static ShopMeta? GetMeta(this ShopMetaConfig config, string productId) =>
        config.Meta().Find(meta => meta.ProductId == productId);

    public static List<ShopMeta> GetMeta(this ShopMetaConfig config, ShopTag tag) =>
        config.Meta().FindAll(meta => meta.Tag == tag);

    public static List<ShopSection> AllSections(this ShopMetaConfig config) =>
        [.. config.Tabs.SelectMany(tab => tab.Sections)];

    /// <summary>The shelf that the card of a kind of product fits on; none if it has no card.</summary>
    public static ShopLayoutType Layout(this ShopType type) => type switch
    {
        ShopType.GemsCurrency or ShopType.BossKeyCurrency or ShopType.FuelCurrency or ShopType.AdsTicketCurrency => ShopLayoutType.GridLayout,
        ShopType.RewardGems or ShopType.RewardFuel => ShopLayoutType.VerticalRewardLayout,
        ShopType.StarterPackOffer or ShopType.GameBoostOffer or ShopType.DailyOffer or ShopType.EvoPackOffer or ShopType.FuelOffer
            or ShopType.NoAdsTicketsOffer or ShopType.TicketsOffer => ShopLayoutType.VerticalOfferLayout,
        _ => ShopLayoutType.None,
    };

    /// <summary>Whether a pack lies among the offers instead, with a row to itself.</summary>
    public static bool IsWidePack(this ShopMeta card, ShopType type) =>
        card.LayoutType == ShopLayoutType.VerticalOfferLayout && type.Layout() == ShopLayoutType.GridLayout;
}
