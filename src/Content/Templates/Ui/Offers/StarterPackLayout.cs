/*
 * Builds the starter pack as a popup and as a card that share the same goods. Each method makes
 * its kind of sheet with its own wording for the time, and Fill adds the sticker and tiles to
 * either. Fill is called while the argument of Build is being made, so the sheet is complete when
 * Build starts to lay it out.
 */
using Zorvel.Data;
using Zorvel.Offers;
using Zorvel.Offers.StarterPack;
using Zorvel.Services;

namespace Zorvel.Content.Templates;

/// <summary>The starter pack as a popup and as a card.</summary>
[Catalog]
public static class StarterPackLayout
{
    private const string Drawing = "offers/starter";

    public static RectNode StarterPackOfferPanel(World world)
    {
        var sheet = new OfferPopupSheet(world, Localization.StarterPack.STARTER_PACK, Drawing) { AvailableKey = Localization.StarterPack.AVAILABLE };
        return sheet.Build(new StarterPackOfferPanel { Controls = sheet.Controls, CloseButton = sheet.CloseButton, Goods = Fill(sheet) });
    }

    public static RectNode Card(World world)
    {
        var sheet = new OfferCardSheet(world, Localization.StarterPack.STARTER_PACK, Drawing) { AvailableKey = Localization.StarterPack.AVAILABLE };
        return sheet.Build("Starter pack card", new StarterPackOfferView { Controls = sheet.Controls, Goods = Fill(sheet) });
    }

    private static StarterPackGoods Fill(OfferSheet sheet)
    {
        sheet.Sticker(StarterPackGoods.Worth);
        sheet.Controls.Countdown.ShowsSeconds = false;
        // The order of the Tile calls is the order in the row: dust, designs, gems, gears, keys.
        // Designs have no CurrencyType here, so their tile is passed on beside the dictionary.
        var (dust, designs) = (sheet.Tile("ui/icon-dust"), sheet.Tile("equipment/design-any"));
        var currencies = new Dictionary<CurrencyType, PrizeTile>
        {
            [CurrencyType.Dust] = dust,
            [CurrencyType.HardCurrency] = sheet.Tile("ui/icon-gem"),
            [CurrencyType.Gears] = sheet.Tile("ui/icon-gear"),
            [CurrencyType.BossKey] = sheet.Tile("ui/icon-key"),
        };
        return new(new CurrencyTiles(currencies), designs);
    }
}
