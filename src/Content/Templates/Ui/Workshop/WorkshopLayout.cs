using System.Numerics;
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Meta.Workshop;
using Zorvel.Services;
using Zorvel.Services.Icons;
using Zorvel.Ui.Counters;
using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Templates;

/// <summary>The page with a card for each weapon kind.</summary>
[Catalog]
public static class WorkshopLayout
{
    private const float Margin = 30;
    private const float Gutter = 9;
    private const int Columns = 3;
    private const float HeadHeight = 80;
    private const float FootHeight = 86;

    /// <summary>Words that rise from a strip.</summary>
    public static RectNode Message(World world)
    {
        var kit = Kit.Of(world);
        var group = new CanvasGroup { BlocksRayCasts = false };
        var words = kit.Title("", 60, out var text).Filling(40, 10, 40, 16);
        return new RectNode { group, new FloatingText { Text = text }, kit.Sheet("strip"), words }.Sized(900, 130);
    }

    internal static WeaponLevelingPageDefinition Page(World world, Kit kit)
    {
        var cards = GameIcons.Config.Weapons.Select(icons => Card(world, kit, icons)).ToList();
        var shelf = Shelf(cards).Filling(Margin - Gutter, 200, Margin - Gutter, 220);
        var offers = WorkshopOffersLayout.Row(world, kit, shelf);
        var popup = WorkshopPopups.Weapon(world, kit, out var levelUp);
        var panel = new WeaponLevelingPanel
        {
            Cards = cards, Offers = offers,
            Popup = popup, LevelUpView = levelUp, EvolutionPopup = WorkshopPopups.Evolution(world, kit),
            FloatingTextTemplate = world.Assets.Template(Message), MessageParent = new RectNode("Messages").Sized(0, 0).Pinned(Anchor.Bottom, 0, 330),
        };
        var page = new WeaponLevelingPageDefinition { WeaponLevelingPanel = panel };
        _ = new RectNode("Workshop page")
        {
            new CanvasGroup(), page, panel, kit.Backdrop("back-workshop"), Header(kit), offers.Rect, shelf,
            popup.Rect, panel.EvolutionPopup.Rect, panel.MessageParent,
        }.Filling();
        return page;
    }

    /// <summary>The cards share whatever room it has.</summary>
    private static RectNode Shelf(List<WeaponLevelingSmallItem> cards)
    {
        var shelf = new RectNode("Shelf");
        var cell = new Vector2(1f / Columns, 1 / MathF.Ceiling((float)cards.Count / Columns));
        foreach (var (place, card) in cards.Index())
        {
            var corner = new Vector2(place % Columns * cell.X, 1 - (place / Columns + 1) * cell.Y);
            shelf.Add(card.Rect.Spanning(corner, corner + cell, Gutter, Gutter, Gutter, Gutter));
        }
        return shelf;
    }

    private static RectNode Header(Kit kit)
    {
        var title = kit.Ribbon().Sized(520, 130).Saying(Localization.Weapon.WEAPONS);
        var gears = kit.Counter("gear", "0", out var gearsText);
        gears.Add(new GearsCurrencyCounterUI { Text = gearsText });
        return new RectNode("Header") { title.Pinned(Anchor.Top, 0, -30), gears.Pinned(Anchor.TopRight, -Margin, -56) }.AlongTop(170);
    }

    private static WeaponLevelingSmallItem Card(World world, Kit kit, WeaponIcons icons)
    {
        var attack = kit.Words("", 32, Anchor.Right);
        var arrow = new RectNode("Arrow") { new ClipPlayer { Clip = InventoryMotions.Beckon, StartsItself = true }, kit.Icon("better", 66) };
        var opened = Face(world, kit, icons, Color.White, icons.Color, out _);
        opened.Add(Picture(world, GameIcons.Config.Boosters[icons.WeaponType.ToBoosterID()]).Sized(58, 58).Pinned(Anchor.TopLeft, 16, -84));
        opened.Add(kit.Title("", 44, out var level, alignment: Anchor.Left).Sized(100, FootHeight).Pinned(Anchor.BottomLeft, 20, 6));
        opened.Add(attack.Sized(182, FootHeight).Pinned(Anchor.BottomRight, -18, 4));
        opened.Add(arrow.Sized(66, 66).Pinned(Anchor.TopRight, -12, -86));

        var locked = Face(world, kit, icons, Color.Hex("6A75A0"), Color.Lerp(icons.Color, Color.Hex("4C516B"), 0.7f), out var shape);
        (shape.Color, shape.Material) = (Color.Hex("343A50"), new Material { Fill = 1 });
        locked.Add(kit.Icon("lock", 96));
        locked.Add(kit.Title("", 34, out var opening).Sized(288, FootHeight).Pinned(Anchor.Bottom, 0, 6));

        var title = kit.Title("", 40, out var name).Sized(288, HeadHeight).Pinned(Anchor.Top);
        var card = new WeaponLevelingSmallItem
        {
            CardWeaponType = icons.WeaponType, NameText = name, LevelLabel = level, AttackText = attack.Need<Label>(), LevelToOpenText = opening,
            UpgradeArrow = arrow, OnStateObjects = [opened], OffStateObjects = [locked],
        };
        _ = new RectNode($"Card {icons.WeaponType}") { card, opened, locked.Asleep(), title };
        return card;
    }

    private static RectNode Face(World world, Kit kit, WeaponIcons icons, Color back, Color head, out Image weapon)
    {
        var sheet = kit.Sheet("card-weapon");
        sheet.Color = back;
        var band = kit.Sheet("card-weapon-head");
        band.Color = head;
        var picture = Picture(world, icons.LevelingTree[0]).Filling(48, HeadHeight + 22, 40, FootHeight + 8).Turned(8);
        weapon = picture.Need<Image>();
        var glow = Picture(world, "effects/halo").Sized(280, 280);
        glow.Need<Image>().Color = head.WithAlpha(0.3f);
        return new RectNode("Face") { sheet, glow, new RectNode("Head") { band }.AlongTop(HeadHeight), picture }.Filling();
    }

    private static RectNode Picture(World world, string drawing) =>
        new("Picture") { new Image { Sprite = world.Drawings[drawing].Whole, KeepsRatio = true, IsRayCastTarget = false } };
}
