/*
 * Builds the fuel offer as a shelf card and as a full-screen kit that stacks the same card with a
 * title, a fuel counter and two shelves. Card takes its tiles from a sheet and lets the sheet
 * build the node around the view. FuelOffersKitPanel calls Card, finds the view on the returned
 * node and hands it to the panel. The shelves hold just their row group here; the panel gets them
 * as parents, along with the templates for gift and pack.
 */
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Offers;
using Zorvel.Offers.Fuel;
using Zorvel.Services;

namespace Zorvel.Content.Templates;

/// <summary>The card of the fuel offer, and the kit in which it lies with the shop's fuel.</summary>
[Catalog]
public static class FuelOfferLayout
{
    private const float Gutter = 18;

    public static RectNode Card(World world)
    {
        var sheet = new OfferCardSheet(world, Localization.Fuel.ENERGY_PACK, "offers/fuel");
        // Each Tile call also adds to the sheet's own list, which Build lays out, so the tiles
        // have to be made before Build.
        var tiles = new Dictionary<CurrencyType, PrizeTile>
        {
            [CurrencyType.Fuel] = sheet.Tile("ui/icon-fuel"), [CurrencyType.HardCurrency] = sheet.Tile("ui/icon-gem"),
        };
        return sheet.Build("Fuel offer card", new FuelDailyOfferView { Controls = sheet.Controls, Tiles = new(tiles) });
    }

    /// <summary>The cards are as wide as in the shop, so they lie on the shade without a frame; those that are there move together.</summary>
    public static RectNode FuelOffersKitPanel(World world)
    {
        var kit = Kit.Of(world);
        var title = kit.Ribbon().Sized(860, 150).Saying(Localization.Fuel.GET_MORE_ENERGY);
        var (offer, close) = (Card(world), OfferPopupSheet.NoThanks(kit));
        var (gift, packs) = (Shelf("Gift", 220), Shelf("Packs", ShopWares.PackSize.Y));
        var cards = new RectNode("Cards")
        {
            new ColumnGroup { Spacing = Gutter, ChildAlignment = Anchor.Middle },
            title, FuelLayout.Counter(kit, out var counter), offer, gift, packs, new RectNode("Gap").Sized(0, 10), close.Rect,
        }.Filling();
        // Popups.Over makes this whole window the target of the bump, shade and rays included; the
        // negative insets let the shade reach 200 past each edge.
        var window = new RectNode("Window") { Kit.Shade().Filling(-200, -200, -200, -200), kit.RayWheel("6A5FB8", 0.35f, 1300, -3, fillsWindow: true), cards }.Filling();
        return Popups.Over(window, new FuelOffersKitPanel
        {
            ShowDuration = 0.25f, HideDuration = 0.2f, CloseButton = close,
            OfferCard = offer.Need<FuelDailyOfferView>(), FuelCounterUI = counter, RewardedParent = gift, CurrenciesParent = packs,
            GiftTemplate = world.Assets.Template(ShopWares.Gift), PackTemplate = world.Assets.Template(ShopWares.Pack),
        });
    }

    private static RectNode Shelf(string name, float height) =>
        new RectNode(name) { new RowGroup { Spacing = Gutter, ChildAlignment = Anchor.Middle } }.Sized(ShopLayout.Width, height);
}
