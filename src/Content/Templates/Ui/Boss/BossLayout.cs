using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Ui.Battle;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Templates;

/// <summary>The screens of the boss mode.</summary>
[Catalog]
public static class BossLayout
{
    private const float ButtonsHeight = 236;
    private const float ButtonsRow = 50;

    public static RectNode ZorvelBossPreLevelPanel(World world)
    {
        var kit = Kit.Of(world);
        var start = HomeLayout.StartButton(kit, out var startButton).Saying(Localization.Menu.BOSS_1);
        var getCoins = HomeLayout.GetCoins(kit, out var getCoinsButton);
        var drag = BlocksDragLayout.Build(world, kit, out var dragArea);
        var back = Back(kit).With(out DefaultButton backButton);
        var progress = Progress(kit);
        return new RectNode
        {
            new IDComponent(),
            new ZorvelBossPreLevelPanel
            {
                ShowDuration = 0.25f, HideDuration = 0.2f, BlocksDragUI = dragArea, StartButton = startButton, BackButton = backButton,
                GetCoinsRewardButton = getCoinsButton, LevelProgressBaseUI = progress,
            },
            drag,
            HomeLayout.AddBlock(kit),
            new RectNode("Boss") { kit.Sheet("strip", 1.2f), progress.Rect.Filling(30, 26, 40, 34) }
                .Spanning(Anchor.BottomLeft, Anchor.BottomRight, 30, -514, 30, 304),
            start.Pinned(Anchor.Bottom, 0, ButtonsRow),
            BoostersLayout.UpgradeEnergy(kit, 216, ButtonsHeight).Pinned(Anchor.BottomLeft, 30, ButtonsRow),
            back.Pinned(Anchor.BottomRight, -30, ButtonsRow),
            getCoins,
            HomeLayout.Counters(kit),
        }.Filling();
    }

    public static RectNode ZorvelBossGamePanel(World world)
    {
        var progress = Progress(Kit.Of(world));
        OverBattle(progress.Rect);
        return BattleLayout.Build(world, progress);
    }

    /// <summary>For a classic battle: unseen until the boss of its level comes.</summary>
    internal static RectNode HealthBarInPlaceOf(Kit kit, params RectNode[] replaced)
    {
        var bar = HealthBar(kit);
        var group = Group(bar.Rect);
        (group.Alpha, group.BlocksRayCasts) = (0, false);
        bar.Rect.Add(new BossInLevelProgressUI { Bar = bar, BarGroup = group, Replaced = [.. replaced.Select(Group)] });
        return OverBattle(bar.Rect);

        static CanvasGroup Group(RectNode node) => node.Get<CanvasGroup>() ?? node.Add<CanvasGroup>();
    }

    /// <summary>His face at the left, as high as the whole, and beside it his name over the bar. It is yet to be placed.</summary>
    internal static BossHealthBar HealthBar(Kit kit)
    {
        var face = Kit.Blank();
        var name = kit.Title("", 50, out var nameText, Kit.Gold, Anchor.BottomLeft).Filling(left: 166, bottom: 76);
        var bar = kit.Bar(0, out var fill, "bar-fill-danger").Spanning(Anchor.BottomLeft, Anchor.BottomRight, 120, -72, 0, 0);
        // Without it the damage dealt reads as health that is left.
        bar.Add(kit.Icon("attack", 60).Pinned(Anchor.Left, 46, 2));
        bar.Add(kit.Title("", 42, out var health).Filling(110, 4, 30, 8));
        var view = new BossHealthBar { BossNameText = nameText, BossHealthText = health, Fill = fill, Face = face };
        _ = new RectNode("Boss health") { view, bar, name, new RectNode("Face") { face }.Sized(164, 164).Pinned(Anchor.BottomLeft, -6, -12) };
        return view;
    }

    private static RectNode OverBattle(RectNode bar) => bar.Spanning(Anchor.TopLeft, Anchor.TopRight, 20, 14, 160, -152);

    private static BossLevelProgressUI Progress(Kit kit)
    {
        var bar = HealthBar(kit);
        var progress = new BossLevelProgressUI { Bar = bar };
        bar.Rect.Add(progress);
        return progress;
    }

    private static RectNode Back(Kit kit)
    {
        var caption = kit.Title("", 46).AlongBottom(56).Saying(Localization.Menu.EXIT);
        return kit.BareButton("Back", 216, ButtonsHeight, ButtonLook.Plain, null, kit.Icon("up", 104).Pinned(Anchor.Middle, 0, 30).Turned(90), caption);
    }
}
