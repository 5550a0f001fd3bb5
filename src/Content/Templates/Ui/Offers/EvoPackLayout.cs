/*
 * Builds the evolution pack twice, as a popup and as a card, around the same contents. Each method
 * makes its own kind of sheet, lets Contents fill it, and finishes with Build. Contents works on
 * the base type OfferSheet, so a change there reaches both.
 */
using Zorvel.Content.Ui;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Services;

namespace Zorvel.Content.Templates;

/// <summary>The popup and the card of the evolution pack.</summary>
[Catalog]
public static class EvoPackLayout
{
    private const string Drawing = "offers/evolution";

    public static RectNode EvoPackOfferPanel(World world)
    {
        var sheet = new OfferPopupSheet(world, Localization.EvoOffer.HEADER, Drawing) { AvailableKey = Localization.StarterPack.AVAILABLE };
        // Comes before the lines below, because Contents adds a line of its own for the level and
        // the order of the calls is the order of the lines.
        var contents = Contents(world, sheet);
        sheet.Line(Localization.EvoOffer.DESCRIPTION);
        sheet.Line(Localization.MainUI.REWARD);
        return sheet.Build(new EvoPackOfferPanel { Controls = sheet.Controls, CloseButton = sheet.CloseButton, Contents = contents });
    }

    public static RectNode Card(World world)
    {
        var sheet = new OfferCardSheet(world, Localization.EvoOffer.HEADER, Drawing);
        return sheet.Build("Evolution pack card", new EvoPackOfferView { Controls = sheet.Controls, Contents = Contents(world, sheet) });
    }

    private static EvoPackContents Contents(World world, OfferSheet sheet)
    {
        GameIcons.Need(world);
        var drawing = world.Drawings[Drawing];
        // Both are stored with the drawing, and each needs at least two numbers: the point where
        // the weapon stands and the size of its portrait. The point is measured downwards from the
        // upper left corner, hence the minus below: 300, 400 becomes 300, -400.
        var (stand, room) = (drawing.Numbers("stand"), drawing.Numbers("room"));
        var weapon = Kit.Of(world).Portrait(room[0], room[1]);
        weapon.Node.Add(new Throbbing());
        sheet.Stage.Add(new RectNode("Stand") { weapon.Rect }.Sized(0, 0).Pinned(Anchor.TopLeft, stand[0], -stand[1]));
        sheet.Sticker(EvoPackContents.Worth);
        var contents = new EvoPackContents
        {
            Controls = sheet.Controls, WeaponPreview = weapon, Level = sheet.Line(),
            Chips = sheet.Tile("ui/detail-any"), Gears = sheet.Tile("ui/icon-gear"), Gems = sheet.Tile("ui/icon-gem"),
        };
        sheet.Stage.Add(contents);
        return contents;
    }
}
