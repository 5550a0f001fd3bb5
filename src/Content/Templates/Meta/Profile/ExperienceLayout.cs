/*
 * Builds the looks of the profile's levels. ExperiencePanel holds two views in one panel, the
 * cheer for a new level and the list of all levels, and ExpPanelView gets the objects of each as a
 * separate group. LargeTile and LevelRow are templates that the panel and its list fill; both take
 * their tiles from Tile. Badge and ProfileBar are the small views on other screens, and
 * ExpRewardElement is the template that a mode's installer receives. Bar joins a bar and its
 * counter for the rows and the profile.
 */
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Profile;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Templates;

/// <summary>The profile's levels: the badge of the home screen, the cheer for a new one, and the list of all.</summary>
[Catalog]
public static class ExperienceLayout
{
    /// <summary>
    /// Used by the row, by the path in it and by the list. All three must agree, or the path
    /// between the levels would break or overlap.
    /// </summary>
    private const float RowHeight = 176;
    /// <summary>
    /// The number of tiles that each row is built with; they exist from the start and are handed
    /// over in this order.
    /// </summary>
    private const int TilesInRow = 4;

    public static RectNode ExperiencePanel(World world)
    {
        GameIcons.Need(world);
        GameIcons.NeedFolder(world, "avatars");
        var kit = Kit.Of(world);
        var (glory, shade, papers) = (kit.Glory(330), Kit.Shade(), Fireworks.Confetti(world, 2, out var confetti));
        var medal = Medal(kit, out var number, out var shine).At(0, 330);
        // The ribbon, like the close button, is in neither LevelUpObjects nor ListObjects, so it
        // does not belong to one view alone. That is why the panel also gets its label and the
        // button's.
        var ribbon = kit.Banner(out var title).At(0, 740);
        var rewardText = kit.Title("", 64, Kit.Gold).Sized(700, 80).At(0, -20).Saying(Localization.MainUI.REWARD);
        // Stays empty here: the panel gets it as the container and LargeTile as the template. Four
        // columns take 4 * 196 + 3 * 8 = 808 of the tray's 960, and two rows take 432 of its 520.
        var tiles = new RectNode("Tiles") { new GridLayout { CellSize = new(196, 212), Spacing = new(8, 8), Limit = GridLimit.Columns, LimitCount = 4, ChildAlignment = Anchor.Middle } };
        var tray = kit.Panel(tiles.Filling(-10, -10, -10, -10)).Sized(960, 520).At(0, -330);
        // Returns the component, not a node; its Rect is then laid out in the list's panel below.
        var levels = Levels(world);
        var list = kit.Panel(kit.Words(Localization.Settings.LEVEL_REWARDS, 38, Anchor.Middle, Kit.Brown).AlongTop(70, 30), levels.Rect.Filling(12, 76, 12, 8))
            .Sized(980, 1240).At(0, 16);
        var close = kit.Captioned("Claim", 640, 200, ButtonLook.Go, out var closeButton, out var buttonTitle).At(0, -740);
        close.Add(new EscapeKey());
        // Shared by the tree and the view, so the view plays the very clip that moves this panel.
        var animation = new ClipPlayer { Clip = WindowMotions.LevelUp, IsRealTime = true };
        return new RectNode
        {
            new IDComponent(),
            new CanvasGroup { Alpha = 0 },
            animation,
            new ExpPanelView
            {
                ShowDuration = 0.2f, HideDuration = 0.2f, CloseButton = closeButton, ButtonTitle = buttonTitle, LevelUpText = title, LevelNumber = number,
                RewardText = rewardText, RewardOnLevelUp = world.Assets.Template(LargeTile), LevelUpRewardsContainer = tiles, Levels = levels,
                LevelUpObjects = [glory, papers, medal, tray, rewardText], ListObjects = [shade, list], Animation = animation, LevelUpShine = shine, Confetti = confetti,
            },
            glory, shade, papers, medal, tray, list, ribbon, rewardText, close,
        }.Filling();
    }

    /// <summary>
    /// The tile with a name, for the cheer; the rows use smaller ones without.
    /// </summary>
    public static RectNode LargeTile(World world) => Tile(Kit.Of(world), isNamed: true);

    public static RectNode LevelRow(World world)
    {
        var kit = Kit.Of(world);
        // Lies between the plate and the number, in the plate's own shape, so it covers the plate
        // and leaves the number readable.
        var locked = kit.Coloured("level-plate", 1.4f, "9A9098").Filling();
        var plate = new RectNode("Number") { kit.Sheet("level-plate", 1.4f), locked, kit.Title("", 64, out var number).Filling(16, 0, 16, 10) };
        // Has the insets of the plain slot below it and so covers it exactly when the row is the
        // current one.
        var light = kit.Coloured("slot-white", 1, Kit.Gold).Filling(0, 4, 0, 4);
        var shine = kit.RayWheel("FFFFFF", 0.9f, 150, 360f / 7).Pinned(Anchor.Left, 94);
        var outline = new CanvasGroup { Alpha = 0, BlocksRayCasts = false };
        // Takes the size and place of the plate, so that it fits the plate exactly. Its group
        // starts at alpha 0, and the view gets that group as Outline.
        var ring = new RectNode("Outline") { outline, kit.Sheet("level-plate", 1.4f) }.Sized(140, 118).Pinned(Anchor.Left, 94).Pivoted(Anchor.Middle);
        // Starts 12 after the plate, which is 140 wide around 94 and so ends at 164.
        var bar = Bar(kit, 36, out var progress).Sized(270, 64).Pinned(Anchor.Left, 176);
        var paid = kit.Icon("check", 100).Pinned(Anchor.Right, -44);
        // The list is needed because the tiles are used twice, as children and as the source of
        // Tiles. Without ToList the query would run again and the view would fill tiles that are
        // not in the row.
        var tiles = Enumerable.Range(0, TilesInRow).Select(_ => Tile(kit, isNamed: false).Sized(128, 140)).ToList();
        // Four tiles and three gaps take 4 * 128 + 3 * 4 = 524, counted from the right.
        var rewards = new RectNode("Rewards") { new RowGroup { Spacing = 4, ChildAlignment = Anchor.Right }, tiles }.Filling(right: 20);
        // The order of the children matters: the two paths, 30 and 16 wide, form a line with a
        // border of 7 on each side, and the plate comes after them.
        return new RectNode
        {
            new ExpScrollElementView
            {
                // These four belong to the look of the current level; the locked look and the mark
                // for a paid level are handed over apart from them.
                CurrentLevel = number, LevelNumberRoot = plate, Outline = outline, LockedLook = locked, CurrentObjects = [light, shine, ring, bar],
                PaidMark = paid, Progress = progress, Tiles = [.. tiles.Select(static tile => tile.Need<ExpRewardTile>())],
            },
            kit.Coloured("slot", 1, "FFFFFF").Filling(0, 4, 0, 4), light, Path(30, Kit.Plum), Path(16, "5482AC"), shine, ring,
            plate.Sized(140, 118).Pinned(Anchor.Left, 94).Pivoted(Anchor.Middle), bar, paid, rewards,
        }.AlongTop(RowHeight);

        // Joins the plates of all rows.
        static RectNode Path(float width, string color) =>
            new RectNode("Path") { new PlainArea { Color = Color.Hex(color), IsRayCastTarget = false } }.Sized(width, RowHeight).Pinned(Anchor.Left, 94).Pivoted(Anchor.Middle);
    }

    /// <summary>Rises above the place where experience is gained, which may show what brought it.</summary>
    public static RectNode ExpRewardElement(World world)
    {
        var (kit, group) = (Kit.Of(world), new CanvasGroup { BlocksRayCasts = false });
        // Starts at 150, just after the icon, which is 140 wide.
        var number = kit.Title("", 100, out var count, "8FD0F2", Anchor.Left).Filling(left: 150);
        // Starts at 60 and not at 0, so the icon stands out on the left, and goes 20 beyond the
        // right edge.
        var plate = new RectNode("Plate") { kit.Sheet("bar-frame", 1.12f) }.Filling(left: 60, top: 20, right: -20, bottom: 20);
        // The pivot lies 0.6 of the height below the lower edge, so the element stands 0.6 * 140 =
        // 84 above the point where it is placed.
        return new RectNode { group, new ExpRewardElementView { Count = count, CanvasGroup = group }, plate, kit.Icon("exp", 140).Pinned(Anchor.Left), number }
            .Sized(380, 140).Pivoted(new(0.5f, -0.6f));
    }

    /// <summary>Stands beside the button of the settings and belongs to it: there the profile is.</summary>
    internal static RectNode Badge(Kit kit)
    {
        // At 126 wide and pinned by its middle at 63, the plate begins right at the badge's left
        // edge.
        var plate = new RectNode("Plate") { kit.Sheet("level-plate"), kit.Title("", 42, out var level).Filling(12, 0, 12, 8) }.Sized(126, 84);
        // Makes the plate the place where flying experience arrives.
        plate.Add(new FlightTarget { Bar = CoinBarType.xpCurrency });
        var bar = kit.Bar(0, out var progress).Sized(160, 64).Pinned(Anchor.Right);
        return new RectNode("Profile badge")
        {
            new Image(), new SettingsButtonProfileView { Level = level, ProgressBar = progress },
            bar, plate.Pinned(Anchor.Left, 63).Pivoted(Anchor.Middle),
        }.Sized(256, 84);
    }

    /// <summary>A tap on it leads to the list of the levels.</summary>
    internal static RectNode ProfileBar(Kit kit, out ExpProfileView view)
    {
        var title = kit.Title("", 56, out var level, alignment: Anchor.Left).Sized(160, 80).Pinned(Anchor.Left);
        // Both edges are measured from the middle line, so the bar is 68 high. The 116 on the
        // right keep the gift's 104 free with a gap of 12.
        var bar = Bar(kit, 42, out var progress).Spanning(Anchor.Left, Anchor.Right, left: 200, top: -34, right: 116, bottom: -34);
        var button = new DefaultButton();
        // The caller gets the view through the out parameter and can connect it to its own screen.
        view = new ExpProfileView { LvlTitle = level, Progress = progress, ExpButton = button };
        var gift = kit.IconButton("chest", look: ButtonLook.Plain, size: 104).Pinned(Anchor.Right);
        // The gift is only a picture here: it must not catch the tap that is meant for the whole
        // bar.
        gift.Need<Image>().IsRayCastTarget = false;
        return new RectNode("Experience")
        {
            new Image(), new Button(), button, view, title, bar, kit.Icon("exp", 92).Pinned(Anchor.Left, 158), gift,
        };
    }

    /// <summary>
    /// Puts the counter on the bar and joins the two in one ExpBar, so that a view needs a single
    /// reference for both.
    /// </summary>
    private static RectNode Bar(Kit kit, float textSize, out ExpBar progress)
    {
        var node = kit.Bar(0, out var bar);
        node.Add(kit.Title("", textSize, out var counter).Filling(left: 40, right: 24, bottom: 2));
        progress = new ExpBar(bar, counter);
        return node;
    }

    private static RectNode Medal(Kit kit, out Label number, out Shine shine)
    {
        // Made first because it is both a part of the medal and an out value, which the panel
        // takes as LevelUpShine.
        shine = new Shine { Width = 0.25f };
        return new RectNode("Medal") { kit.Sheet("level-medal"), shine, kit.Title("", 210, out number).Sized(260, 240).At(0, 44) }.Sized(720, 520);
    }

    private static RectNode Tile(Kit kit, bool isNamed)
    {
        // Stays null for a tile without a name, since Prize has no such label; ExpRewardTile then
        // gets null as its Name. Picture and amount are set on both ways.
        Label? name = null;
        var content = isNamed
            ? kit.NamedPrize("slot-violet", out var picture, out var amount, out name)
            : kit.Prize("slot-violet", out _, out picture, out amount);
        // An empty image for an avatar, laid over the prize beside the usual picture. On a named
        // tile its upper inset is 44 instead of 10.
        var avatar = Kit.Blank();
        content.Add(new RectNode("Avatar") { avatar }.Filling(10, isNamed ? 44 : 10, 10, 10));
        return new RectNode("Tile") { new ExpRewardTile { Picture = picture, Amount = amount, Avatar = avatar, Name = name }, content };
    }

    private static ExpLevelList Levels(World world)
    {
        // The list builds its rows from the template, so RowHeight must be the height that
        // LevelRow gives itself.
        var levels = new ExpLevelList { List = new RecyclingList(), RowTemplate = world.Assets.Template(LevelRow), RowHeight = RowHeight };
        // The result is not kept: the list and the component are placed into the scrolling area
        // here, and the caller goes on with the component's Rect. Without this call there would be
        // no node for that Rect.
        Kit.Scrolling("Levels", new RectNode("Rows"), levels.List, levels);
        return levels;
    }
}
