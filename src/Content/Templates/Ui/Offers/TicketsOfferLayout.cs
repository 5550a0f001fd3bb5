/*
 * Builds the no-ads tickets offer and the tickets offer, each as a popup and as a shelf card. Each
 * method fills a sheet with texts and tiles, then has it build the node around a panel or view
 * that holds the sheet's controls. Bundle gives the popup and the card of the tickets offer the
 * same four tiles. Its calls stand in the argument of Build, so they run before the layout.
 */
using Zorvel.Data;
using Zorvel.Offers;
using Zorvel.Offers.Tickets;
using static Zorvel.Services.Localization.Tickets;

namespace Zorvel.Content.Templates;

/// <summary>The two offers of tickets as popups and as cards.</summary>
[Catalog]
public static class TicketsOfferLayout
{
    private const string NoAdsDrawing = "offers/no-ads";
    private const string TicketsDrawing = "offers/tickets";

    public static RectNode NoAdsTicketsOfferPanel(World world)
    {
        var sheet = new OfferPopupSheet(world, HEADER, NoAdsDrawing);
        sheet.Line(ADS_POPUP_DESCRIPTION);
        sheet.Line(TICKETS_POPUP_DESCRIPTION);
        var tiles = new CurrencyTiles(new Dictionary<CurrencyType, PrizeTile> { [CurrencyType.AdsTickets] = sheet.Tile("ui/icon-ticket") });
        return sheet.Build(new NoAdsTicketsOfferPanel { Controls = sheet.Controls, CloseButton = sheet.CloseButton, Tiles = tiles });
    }

    public static RectNode TicketsOfferPanel(World world)
    {
        var sheet = new OfferPopupSheet(world, TICKETS_OFFER_HEADER, TicketsDrawing);
        sheet.Line(TICKETS_POPUP_DESCRIPTION);
        return sheet.Build(new TicketsOfferPanel { Controls = sheet.Controls, CloseButton = sheet.CloseButton, Tiles = Bundle(sheet) });
    }

    public static RectNode NoAdsCard(World world)
    {
        var sheet = new OfferCardSheet(world, HEADER, NoAdsDrawing);
        // Written with Services in front because the static using brings in just the names of
        // Localization.Tickets.
        sheet.Sticker(Services.Localization.Shop.BEST_CHOICE);
        sheet.Line(REMOVE_ADS_DESCRIPTION);
        // The empty Line adds a second line whose label goes to the view, to get its text later.
        // It is added before Build runs, so with no tiles the two lines take half of the height
        // each.
        return sheet.Build("No-ads tickets card", new NoAdsTicketsOfferView { Controls = sheet.Controls, TicketsRewardText = sheet.Line() });
    }

    public static RectNode TicketsCard(World world)
    {
        var sheet = new OfferCardSheet(world, TICKETS_OFFER_HEADER, TicketsDrawing);
        return sheet.Build("Tickets card", new TicketsOfferView { Controls = sheet.Controls, Tiles = Bundle(sheet) });
    }

    /// <summary>
    /// Each call adds four tiles to the sheet, so it may run once per sheet. On the card they are
    /// 510 / 4 = 127.5 wide, in the popup the full 176.
    /// </summary>
    private static CurrencyTiles Bundle(OfferSheet sheet) => new(new Dictionary<CurrencyType, PrizeTile>
    {
        [CurrencyType.AdsTickets] = sheet.Tile("ui/icon-ticket"),
        [CurrencyType.HardCurrency] = sheet.Tile("ui/icon-gem"),
        [CurrencyType.BossKey] = sheet.Tile("ui/icon-key"),
        [CurrencyType.Gears] = sheet.Tile("ui/icon-gear"),
    });
}
