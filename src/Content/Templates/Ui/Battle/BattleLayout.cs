using Zorvel.Content.Motions;
using Zorvel.Content.Templates.Level;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Buttons;
using Zorvel.Ui.Counters;

namespace Zorvel.Content.Templates;

/// <summary>What lies over a battle.</summary>
[Catalog]
public static class BattleLayout
{
    /// <summary>No target is behind it; who misses a booster there must not aim at the ground.</summary>
    private const float LowerBarHeight = 430;

    public static RectNode ZorvelGamePanel(World world)
    {
        var kit = Kit.Of(world);
        var progress = LevelProgress(world, kit);
        progress.Rect.Spanning(Anchor.TopLeft, Anchor.TopRight, 30, 46, 168, -118);
        var panel = Build(world, progress);
        var title = LevelTitle(kit).Pinned(Anchor.Top, 0, -144);
        progress.Rect.Parent!.Add(title);
        panel.Add(DailyQuestLayout.GemCounter(kit));
        progress.Rect.Parent.Add(BossLayout.HealthBarInPlaceOf(kit, progress.Rect, title));
        return panel;
    }

    /// <param name="progress">The mode's own bar, in its place.</param>
    internal static RectNode Build(World world, LevelProgressBase progress)
    {
        var kit = Kit.Of(world);
        var (top, area) = (new DefaultWindow { ShowDuration = 0.2f, HideDuration = 0.2f }, new PlayerAttackInputArea());
        var newStage = NewStage(kit, out var newStageTitle);
        var lowerBar = BoostersLayout.LowerBar(world, kit, out var boosters, out var getEnergy);
        var bubbleLayer = BubblesLayout.Layer(world, out var bubbles);
        var quest = DailyQuestLayout.Place();
        lowerBar.Add(quest);
        var (speed, gust) = (GameBoostLayout.Button(kit), GameBoostLayout.Effect(kit));
        return new RectNode
        {
            new IDComponent(),
            new ZorvelGamePanel
            {
                ShowDuration = 0.25f, HideDuration = 0.2f, TopGroup = top, PlayerAttackInputArea = area, Bubbles = bubbles,
                LevelProgressBaseUI = progress, NewStageTitle = newStageTitle, BoostersPanel = boosters, GetResourceRewardButton = getEnergy,
                DailyQuestParent = quest, GameBoostButton = speed, GameBoostEffect = gust,
            },
            new RectNode("Attack area") { new SpansWindow(), area, new Image() }.Filling(top: 230, bottom: LowerBarHeight),
            DamageNumbers.Panel(world),
            gust.Rect,
            bubbleLayer,
            new RectNode("Top")
            {
                top,
                progress.Rect,
                AttemptCoins(kit).Pinned(Anchor.TopRight, -24, -146),
                speed.Rect,
                PauseButton(kit).Pinned(Anchor.TopRight, -24, -24),
            }.Filling(),
            lowerBar,
            newStage,
        }.Filling();
    }

    private static LevelProgressBaseUI LevelProgress(World world, Kit kit)
    {
        var bar = kit.Bar(0, out var fill, "bar-fill-energy").Filling();
        var head = kit.Icon("hero", 100);
        var stages = new RectNode("Stages").Filling();
        var flag = kit.Icon("checkpoint", 76).Pinned(Anchor.Middle, 24, 20).Asleep();
        var way = new RectNode("Way") { stages, flag, head }.Filling(left: 46, right: 50, bottom: 4);
        var progress = new LevelProgressBaseUI
        {
            ProgressImage = fill, Way = way, HeroHead = head, StagesParent = stages, Checkpoint = flag,
            StageTemplate = world.Assets.Template(StageMarks.Star), StageTemplateWithReward = world.Assets.Template(StageMarks.Chest),
            LastStageTemplateWithReward = world.Assets.Template(StageMarks.LastChest), StageBoss = world.Assets.Template(StageMarks.Boss),
        };
        _ = new RectNode("Level progress") { progress, bar, way };
        return progress;
    }

    /// <summary>Between the coins and the hero of a full tower, whose health stands just as high.</summary>
    private static RectNode LevelTitle(Kit kit)
    {
        var level = kit.Title("", 54, out var levelText).AlongTop(66);
        var stage = kit.Title("", 38, out var stageText, Kit.Gold).AlongBottom(46);
        return new RectNode("Level title") { new LevelTitleUI { LevelText = levelText, StageText = stageText }, level, stage }.Sized(380, 106);
    }

    private static RectNode AttemptCoins(Kit kit)
    {
        var coins = kit.Counter("coin", "0", out var text).Sized(300, 72);
        coins.Add(new InLevelCoinsCounter { Text = text });
        coins.Find("coin")!.Add(new FlightTarget { Bar = CoinBarType.inLevel });
        return coins;
    }

    private static RectNode PauseButton(Kit kit)
    {
        var button = new DefaultButton { HideDuration = 0.2f };
        var pause = kit.IconButton("pause");
        pause.Add(new CanvasGroup { Alpha = 0, Interactable = false, BlocksRayCasts = false });
        pause.Add(button);
        pause.Add(new PauseButtonManager { DefaultButton = button });
        pause.Add(new EscapeKey());
        return pause;
    }

    private static RectNode NewStage(Kit kit, out NewStageUI title)
    {
        var animation = new ClipPlayer { Clips = [ScreenMotions.NewStage] };
        var text = kit.Title("", 130, out var label, Kit.Gold).Sized(960, 170);
        text.Name = "Title";
        label.Dances = true;
        text.Add(kit.Title("", 300, out var number).Pinned(Anchor.Top, 0, -100));
        title = new NewStageUI { Canvas = new Canvas { StandsAlone = true }, Anim = animation, StageText = label, BigNumber = number };
        return new RectNode("New stage") { title.Canvas, title, animation, text.Asleep() }.Sized(960, 170).Pinned(Anchor.Top, 0, -400);
    }
}
