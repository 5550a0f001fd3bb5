using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Templates;

/// <summary>The chest and all that comes out of it.</summary>
[Catalog]
public static class GameRewardsLayout
{
    private const int MostViews = 20;

    private static readonly RewardsLayoutConfig RewardsLayout = new(
        new(6, 3, 1.18f, new(12, 12)),
        new(12, 4, 0.8f, new(10, 10)),
        new(MostViews, 5, 0.6f, new(8, 8), HasNames: false))
    {
        UniqueLayouts = [new(1, 1, 1.9f, new(0, 0)), new(2, 2, 1.7f, new(16, 0)), new(7, 4, 0.92f, new(10, 10)), new(8, 4, 0.92f, new(10, 10))],
    };

    public static RectNode GameRewardsPanel(World world)
    {
        GameIcons.Need(world);
        var kit = Kit.Of(world);
        var views = new GameRewardViewsHolder();
        var ribbon = kit.Banner(out _).Pinned(Anchor.Top, 0, -46).Saying(Localization.MainUI.REWARD);
        var received = kit.Title("", 50, Kit.Gold).Sized(700, 64).Pinned(Anchor.Top, 0, -222).Saying(Localization.Inventory.YOU_RECEIVED);
        var claim = Claim(kit, out var claimButton);
        var anywhere = new Button();
        var more = kit.Title("", 40, out var moreText).Sized(900, 50).Pinned(Anchor.Top, 0, -1508);
        var gift = new RectNode("Gift") { kit.Drawing("props/gift"), new ClipPlayer { Clip = WindowMotions.Beckon, StartsItself = true } }.Filling();
        var shine = new RectNode("Shine") { kit.Glow("FFFFFF", 900, 0.8f), gift }.Sized(460, 470).Pinned(Anchor.Top, 0, -392);
        var confetti = Fireworks.Confetti(world, 2.5f, out var papers);
        var chest = Chest(world, kit, papers);
        var grid = new GridLayout { Limit = GridLimit.Columns, ChildAlignment = Anchor.Middle };
        var layout = new RewardsViewLayoutComponent { GridLayout = grid, LayoutConfig = RewardsLayout, ViewSize = RewardViews.Size };
        var factory = Factory(world, moreText, layout, views);
        var tray = kit.Panel().Sized(1024, 0).Pinned(Anchor.Top, 0, -850).With(out RewardTray rewardTray);
        var animation = new GameRewardsAnimationComponent { Chest = chest, ClaimButton = claimButton, Views = views };
        return new RectNode
        {
            new IDComponent(),
            new CanvasGroup { Alpha = 0 },
            new GameRewardsPanel
            {
                ShowDuration = 0.25f, HideDuration = 0.2f,
                GameRewardsFactory = factory, AnimationComponent = animation, ClaimButton = claimButton, Anywhere = anywhere,
                Shine = shine, Tray = rewardTray, MostViews = MostViews,
            },
            factory, layout, views, animation,
            kit.Glory(320),
            shine,
            confetti,
            chest.Rect,
            tray,
            new RectNode("Grid") { grid }.Sized(956, 622).Pinned(Anchor.Top, 0, -884),
            ribbon, received, more,
            Kit.Everywhere("Anywhere", anywhere),
            claim.Pinned(Anchor.Bottom, 0, 120),
        }.Filling();
    }

    private static RectNode Claim(Kit kit, out DefaultButton button)
    {
        var claim = kit.Captioned("Claim", Localization.Inventory.CLAIM, 740, 236, ButtonLook.Go, out button);
        claim.Add(kit.Title("", 40, "C9BCFF").Sized(700, 50).Pinned(Anchor.Bottom, 0, -72).Saying(Localization.MainUI.TAP_TO_CONTINUE));
        claim.Add(new EscapeKey());
        return claim;
    }

    private static GameRewardsFactory Factory(World world, Label more, RewardsViewLayoutComponent layout, GameRewardViewsHolder views)
    {
        return new()
        {
            NamedViews = new(Template(RewardViews.Equipment), Template(RewardViews.Currency), Template(RewardViews.Tickets), Template(RewardViews.Gems)),
            PlainViews = new(
                Template(RewardViews.PlainEquipment), Template(RewardViews.PlainCurrency), Template(RewardViews.PlainCurrency), Template(RewardViews.PlainGems)),
            MoreItemsText = more, Layout = layout, Views = views,
        };

        Template Template(Func<World, RectNode> view) => world.Assets.Template(view);
    }

    private static RewardPanelChest Chest(World world, Kit kit, IReadOnlyList<ParticleSystem> confetti)
    {
        var group = new CanvasGroup { Alpha = 0, BlocksRayCasts = false };
        var mouth = new RectNode("Mouth").Sized(0, 0).At(0, 250);
        var treasure = new Pieces(world.Drawings).Treasure();
        var skins = Enum.GetValues<ChestType>().ToDictionary(static type => type, type => Skin(kit, type));
        var chest = new RewardPanelChest
        {
            Skins = skins, ChestCanvasGroup = group, Mouth = mouth,
            Fireworks = [treasure, .. confetti],
        };
        _ = new RectNode("Chest")
        {
            group, chest, skins.Values.Select(static skin => skin.Node), mouth, new Node("Treasure") { treasure }.Scaled(1 / Screen.Unit).At(0, 250),
        }.Sized(0, 0).Pinned(Anchor.Top, 0, -858).Pivoted(Anchor.Middle);
        return chest;
    }

    private static ClipPlayer Skin(Kit kit, ChestType type)
    {
        // Its horns would reach into the words above.
        var scale = type == ChestType.Epic ? 1.8f : 2;
        var player = new ClipPlayer { Clips = ChestMotions.All, IsRealTime = true };
        _ = new RectNode($"{type}") { player, kit.Figure($"props/chest-{type.ToString().ToLowerInvariant()}") }.Sized(0, 0).Scaled(scale).Asleep();
        return player;
    }
}
