/*
 * Fills an OfferCardSheet with the texts, pictures and reward tiles of the daily offer, and ends
 * with Build, which gets the view that runs the card.
 */
using Zorvel.Content.Ui;
using Zorvel.Offers.Daily;
using Zorvel.Services;

namespace Zorvel.Content.Templates;

/// <summary>The card of the daily offer.</summary>
[Catalog]
public static class DailyOfferLayout
{
    public static RectNode Card(World world)
    {
        var kit = Kit.Of(world);
        var sheet = new OfferCardSheet(world, Localization.NoAdsOffer.DAILY_OFFER, drawing: null);
        sheet.Sticker(DailyOfferView.Worth);
        sheet.Line(Localization.DailyOffer.EVOLUTION);
        sheet.Stock("1/1");
        // All three stand in the same place and start asleep, so the view can wake the one it
        // needs. It gets this same array, from common to epic.
        Node[] chests = [Chest(kit, "common", 2.3f), Chest(kit, "rare", 2.2f), Chest(kit, "epic", 1.7f)];
        sheet.Stage.Add(chests);
        sheet.Stage.Add(kit.Icon("gear", 170).Turned(14).At(-170, -170));
        sheet.Stage.Add(kit.Icon("detail", 150).Turned(-12).At(138, -170));
        return sheet.Build("Daily offer card", new DailyOfferView
        {
            Controls = sheet.Controls, Chests = chests, Chips = sheet.Tile("ui/icon-detail"), Gears = sheet.Tile("ui/icon-gear"),
        });
    }

    private static RectNode Chest(Kit kit, string kind, float scale) => kit.Figure($"props/chest-{kind}").Scaled(scale).At(0, -190).Asleep();
}
