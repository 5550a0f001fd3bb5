using Zorvel.Data;
using Zorvel.Shop.Window;

namespace Zorvel.Content.Templates;

/// <summary>Which card the shop puts up for which kind of product. Its root is an <see cref="IShopCard"/>, <see cref="ShopLayout.Width"/> wide unless it is a pack.</summary>
internal static class ShopCards
{
    private static readonly Dictionary<ShopType, Func<World, Node>> Products = new()
    {
        [ShopType.GemsCurrency] = ShopWares.Pack,
        [ShopType.BossKeyCurrency] = ShopWares.Pack,
        [ShopType.FuelCurrency] = ShopWares.Pack,
        [ShopType.AdsTicketCurrency] = ShopWares.Pack,
        [ShopType.StarterPackOffer] = StarterPackLayout.Card,
        [ShopType.DailyOffer] = DailyOfferLayout.Card,
        [ShopType.GameBoostOffer] = GameBoostLayout.Card,
        [ShopType.NoAdsTicketsOffer] = TicketsOfferLayout.NoAdsCard,
        [ShopType.TicketsOffer] = TicketsOfferLayout.TicketsCard,
        [ShopType.FuelOffer] = FuelOfferLayout.Card,
        [ShopType.RewardGems] = ShopWares.Gift,
        [ShopType.RewardFuel] = ShopWares.Gift,
        [ShopType.EvoPackOffer] = EvoPackLayout.Card,
    };

    public static ShopViewConfig Views(World world) => new()
    {
        TabLayout = world.Assets.Template(ShopLayout.Tab),
        SectionLayout = world.Assets.Template(ShopLayout.Heading),
        Layouts = new Dictionary<ShopLayoutType, Template>
        {
            [ShopLayoutType.VerticalOfferLayout] = world.Assets.Template(ShopLayout.Column),
            [ShopLayoutType.VerticalRewardLayout] = world.Assets.Template(ShopLayout.Column),
            [ShopLayoutType.PortalLayout] = world.Assets.Template(ShopLayout.Column),
            [ShopLayoutType.GridLayout] = world.Assets.Template(ShopLayout.Grid),
        },
        Cards = Products.ToDictionary(static card => card.Key, card => world.Assets.Template(card.Value)),
        WidePack = world.Assets.Template(ShopWares.WidePack),
        ShopPortalView = world.Assets.Template(PortalLayout.Card),
    };
}
