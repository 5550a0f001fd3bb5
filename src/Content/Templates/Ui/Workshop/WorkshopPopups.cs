using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Workshop;
using Zorvel.Services;

namespace Zorvel.Content.Templates;

/// <summary>The windows that open over the workshop.</summary>
[Catalog]
public static class WorkshopPopups
{
    private const float Rim = 54;

    /// <summary>Where the words begin beside the weapon's picture.</summary>
    private const float Beside = 454;

    public static RectNode Milestone(World world)
    {
        var kit = Kit.Of(world);
        GameIcons.NeedFolder(world, "buffs");
        var picture = Kit.Blank();
        var icon = new RectNode("Icon") { picture }.Sized(132, 128);
        var gold = new RectNode("Gold") { kit.Sheet("card-offer", 0.5f) }.Filling();
        var closed = new RectNode("Closed") { Tile(kit, "C6CBDD"), kit.Icon("lock", 84).Pinned(Anchor.Right, -32) }.Filling();
        var words = kit.Words("", 46, Anchor.Left);
        var flash = new RectNode("Flash") { Tile(kit, "#FFFFFF00") }.Filling();
        var stars = new Pieces(world.Drawings).Debris(10, 7, 0.7f, Bits.Stars);
        stars.StartsItself = false;
        var tile = new RectNode("Tile")
        {
            Tile(kit, Kit.Cream), closed, flash,
            new RectNode("Picture")
            {
                kit.Sheet("card-gems", 0.5f), gold, icon, kit.Title("", 36, out var damage).Sized(140, 44).Pinned(Anchor.Bottom, 0, 4),
                Fireworks.Place("Stars", stars),
            }.Spanning(Anchor.BottomLeft, Anchor.TopLeft, 16, 11, -172, 11),
            kit.Title("", 54, out var level, Kit.Gold, Anchor.Left).Sized(340, 66).Pinned(Anchor.TopLeft, 198, -22),
            words.Spanning(Anchor.BottomLeft, Anchor.BottomRight, 200, -84, 124, 22),
        }.Filling(18, 26, 18, 10);
        RectNode[] dots = [Dot(kit, 6), Dot(kit, -10)];
        closed.Add(new Recolours(level, Color.White));
        var element = new WeaponLevelingTreeElement
        {
            Icon = picture, EvolutionPlate = gold, Level = level, Description = words.Need<Label>(), DmgTitle = damage,
            Dots = [.. dots.Select(static dot => dot.Need<Image>())], DotsColors = (Color.Hex("3E9E22"), Color.Hex("9AA0B8")),
            ClosedOverlapImage = closed.Asleep(), Animation = new ClipPlayer { Clip = WorkshopMotions.Reached, IsRealTime = true }, Particles = stars,
        };
        return new RectNode { element, element.Animation, dots[0], dots[1], tile };
    }

    internal static WeaponLevelingPopup Weapon(World world, Kit kit, out WeaponLevelingPopUpAnimationView levelUp)
    {
        GameIcons.Need(world);
        var (glow, picture) = (kit.Glow("FFFFFF", 420, 0.35f), kit.Portrait(320, 230));
        var stand = new RectNode("Stand")
        {
            kit.Sheet("slot"),
            new RectNode("Light") { new RectClip(), glow, kit.RayWheel("FFFFFF", 0.7f, 260, 6) }.Filling(10, 14, 10, 10),
            picture.Rect,
        }.Sized(380, 300).Pinned(Anchor.TopLeft, Rim, -100);
        var description = kit.Words("", 36, Anchor.TopLeft, Kit.Brown);
        description.Need<Label>().Wraps = true;
        var tree = Tree(world, kit, out var well);
        var details = kit.Tray("Details needed", 272, 96, out var detail, out var detailsText);
        var costs = new RectNode("Costs")
        {
            new RowGroup { Spacing = 18, ChildAlignment = Anchor.Middle }, details, kit.Tray("gear", 272, 96, out var gears), kit.Tray("gem", 272, 96, out var gems),
        };
        var upgrade = kit.Switchable("Upgrade", Localization.MainUI.UPGRADE, 560, 150, ButtonLook.Upgrade);
        levelUp = LevelUp(kit);
        var window = Popups.Window(kit, 1570, out Label title, out var close).Sized(960, 1570).At(0, 45);
        var level = kit.Title("", 84, out var levelText, Kit.Gold, Anchor.Left).Sized(440, 96).Pinned(Anchor.TopLeft, Beside + 6, -92);
        RectNode[] contents =
        [
            stand, level, description.Sized(440, 100).Pinned(Anchor.TopLeft, Beside + 10, -192),
            Attack(kit, out var current, out var arrow, out var next).Sized(452, 100).Pinned(Anchor.TopLeft, Beside, -300),
            well.Filling(Rim, 422, Rim, 400),
            kit.Words(Localization.Weapon.LEVEL_UP_YOUR_WEAPON, 44, Anchor.Middle, Kit.Brown).Sized(840, 60).Pinned(Anchor.Bottom, 0, 330),
            costs.Sized(852, 96).Pinned(Anchor.Bottom, 0, 228), upgrade.Rect.Pinned(Anchor.Bottom, 0, 60),
            levelUp.Rect.Sized(380, 300).Pinned(Anchor.TopLeft, Rim, -100),
        ];
        window.Add(contents);
        return Popups.Within("Weapon popup", window, new WeaponLevelingPopup
        {
            CloseButtons = [close], WeaponName = title, Description = description.Need<Label>(), WeaponPicture = picture, Glow = glow.Need<Image>(),
            LevelNumber = levelText, CurrentAttack = current, AttackArrow = arrow, NextAttack = next, Tree = tree, DetailPicture = detail,
            CostTexts = (detailsText, gears, gems), UpgradeButton = upgrade, UpgradeButtonTitle = upgrade.Node.GetInChildren<Label>()!,
        }).OverTabs();
    }

    internal static WeaponLevelingEvolutionAchivedPopup Evolution(World world, Kit kit)
    {
        var picture = kit.Portrait(720, 540);
        var papers = Fireworks.Confetti(world, 1.4f, out var confetti);
        var anywhere = new DefaultButton();
        var prompt = kit.Title("", 56).Sized(900, 80).Pinned(Anchor.Middle, 0, -520).Saying(Localization.MainUI.TAP_TO_CONTINUE);
        var banner = kit.Banner(out var header).Sized(980, 172).Pinned(Anchor.Middle, 0, 600);
        var exp = kit.Fact("exp", 84, out var expText).Sized(500, 110).Pinned(Anchor.Middle, 0, -330);
        var weapon = new RectNode("Weapon") { new CanvasGroup(), picture.Rect }.Sized(760, 560).At(0, 110);
        var popup = new WeaponLevelingEvolutionAchivedPopup
        {
            ShowDuration = 0.35f, HideDuration = 0.2f, CloseButtons = [anywhere], Header = header, ExpText = expText,
            WeaponContainer = weapon.Need<CanvasGroup>(), WeaponPicture = picture, Confetti = confetti,
        };
        _ = new RectNode("Evolution popup")
        {
            new CanvasGroup { Alpha = 0, BlocksRayCasts = false, Interactable = false }, popup, Kit.Shade(), kit.Glory(110), weapon, banner, exp, prompt,
            papers, Kit.Everywhere("Continue", anywhere, new EscapeKey()),
        }.Filling();
        return popup.OverTabs();
    }

    private static RectNode Attack(Kit kit, out Label current, out RectNode arrow, out Label next) => new("Attack")
    {
        kit.Sheet("slot", 0.9f),
        kit.Words(Localization.MainUI.DMG, 40, Anchor.Left).Sized(148, 80).Pinned(Anchor.Left, 20),
        kit.Title("", 62, out current).Sized(98, 80).At(-4, 2),
        (arrow = kit.Icon("becomes", 46).At(71, 0)),
        kit.Title("", 62, out next, Kit.Gain).Sized(108, 80).At(155, 2),
    };

    private static WeaponLevelingTree Tree(World world, Kit kit, out RectNode well)
    {
        var tree = new WeaponLevelingTree { List = new RecyclingList(), ElementTemplate = world.Assets.Template(Milestone) };
        well = new RectNode("Well") { kit.Sheet("slot"), Kit.Scrolling("Tree", new RectNode("Rows"), tree.List, tree).Filling(8, 12, 8, 8) };
        return tree;
    }

    private static WeaponLevelingPopUpAnimationView LevelUp(Kit kit)
    {
        var plate = new RectNode("Plate")
        {
            kit.Sheet("strip"), new ColumnGroup { ChildAlignment = Anchor.Middle },
            kit.Title("", 80, out var level, Kit.Gold).Sized(320, 88), kit.Title("", 62, out var attack, Kit.Gain).Sized(320, 72), kit.Fact("exp", 48, out var exp).Sized(320, 60),
        }.Sized(360, 264);
        var view = new WeaponLevelingPopUpAnimationView
        {
            LevelText = level, AttackText = attack, ExpText = exp, Animation = new ClipPlayer { Clip = WorkshopMotions.LevelUp, IsRealTime = true },
        };
        _ = new RectNode("Level up") { new CanvasGroup { Alpha = 0, BlocksRayCasts = false }, view, view.Animation, plate };
        return view;
    }

    private static Image Tile(Kit kit, string color)
    {
        var tile = kit.Sheet("milestone");
        tile.Color = Color.Hex(color);
        return tile;
    }

    private static RectNode Dot(Kit kit, float y) =>
        new RectNode("Dot") { kit.Drawing("ui/milestone-dot") }.Sized(12, 12).Pinned(Anchor.TopLeft, 106, y);
}
