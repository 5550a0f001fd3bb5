using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Battle;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Templates;

/// <summary>Energy and what it buys, under a battle; and the button of the home screen that makes it come faster.</summary>
[Catalog]
public static class BoostersLayout
{
    private const float Margin = 30;
    private const float ButtonWidth = 189;
    private const float ButtonHeight = 250;

    private static readonly Clip Running = Clip.Loop("running", 0.5f).Scale("Glow", (0, 1), (0.5f, 1.18f));

    /// <summary>The buttons grow narrower where the tower has many kinds of weapon.</summary>
    internal static RectNode LowerBar(World world, Kit kit, out BoostersPanelUI panel, out GetResourceRewardButton video)
    {
        foreach (var drawing in GameIcons.Config.Boosters.Values)
            _ = world.Drawings[drawing];
        var row = new RectNode("Boosters")
        {
            new RowGroup { ControlsWidth = true, Spacing = 10, ChildAlignment = Anchor.Left },
            new RectNode("Gap") { new LayoutElement { Width = 0, Grow = 1 } }.Sized(0, 0),
            GetEnergy(kit, out video),
        }.Spanning(Anchor.BottomLeft, Anchor.BottomRight, Margin, -ButtonHeight - 40, Margin, 40);
        panel = new BoostersPanelUI { ButtonTemplate = world.Assets.Template(BoosterButton), ButtonsParent = row, HideDuration = 0.2f };
        return new RectNode("Lower bar") { panel, EnergyCounter(kit), row }.Filling();
    }

    public static RectNode BoosterButton(World world)
    {
        var kit = Kit.Of(world);
        var preview = Kit.Blank();
        var bolt = kit.Icon("energy", 52);
        var price = new RectNode("Price") { new RowGroup { ControlsWidth = true, ChildAlignment = Anchor.Middle }, bolt, kit.Title("", 56, out var priceText) };
        var light = new RectNode("Light") { kit.Drawing("ui/booster-plate", "FFF3B0") }.Filling().Asleep();
        var plate = new RectNode("Plate") { kit.Drawing("ui/booster-plate", "241F4AE6"), light, new RectNode("Icon") { preview }.Filling(-4, 4, -4, 4) };
        var button = kit.BareButton(
            "Booster", ButtonWidth, ButtonHeight, ButtonLook.Upgrade, null, plate.Filling(-18, 4, -18, 64), price.Spanning(Anchor.BottomLeft, Anchor.BottomRight, -24, -62, -24, 0));
        var rim = new RectNode("Running")
        {
            new ClipPlayer { Clip = Running, StartsItself = true },
            new RectNode("Glow") { kit.Drawing("effects/glow", "FFE27A70") }.Filling(-70, -70, -70, -70),
            new RectNode("Rim") { kit.Drawing("ui/booster-rim") }.Filling(-8, -8, -8, -8),
        }.Filling().Asleep();
        var hand = new RectNode("Pointing") { LessonLayout.Plays(LessonMotions.Pointing), LessonLayout.Hand(world) }
            .Sized(0, 0).Pinned(Anchor.Top, 14, -72).Turned(168).Scaled(-0.72f, 0.72f).Asleep();
        button.Add(rim);
        button.Add(hand);
        // A weapon may fall while the player reaches for a booster: none may slide under his finger.
        button.Add(new LayoutElement { Width = ButtonWidth, KeepsPlace = true });
        button.Add(new ActivateBoosterButton
        {
            PriceText = priceText, PreviewImage = preview, AvailableStateImages = [preview, bolt.Need<Image>()], OffStateObjects = [kit.Coat(button, ButtonLook.Locked)],
            ActivatedStateImages = [light, rim], TutorialHand = hand,
        });
        return button;
    }

    internal static RectNode UpgradeEnergy(Kit kit, float width, float height)
    {
        var unit = kit.Title("", 30).Saying("ui/menu/perSecond").AlongBottom(37);
        var face = new RectNode("Speed") { kit.Measure("energy", 52, out var speed).Filling(bottom: 27), unit };
        var ware = kit.Ware("Upgrade energy", width, 150, pointsLeft: false, face);
        ware.Button.Add(new UpgradeEnergySpeedButton
        {
            SpeedText = speed, PriceText = ware.Price, OnStateObjects = ware.Affordable, OffStateObjects = ware.Dear,
            ButtonSound = UISoundType.EnergyImproved,
        });
        return ware.Button.Sized(width, height);
    }

    private static RectNode EnergyCounter(Kit kit)
    {
        var icon = kit.Icon("energy", 116);
        icon.Add(new FlightTarget { Bar = CoinBarType.energy });
        return new RectNode("Energy")
        {
            kit.Bar(0, out var fill, "bar-fill-energy").Filling(left: 210, top: 8, bottom: 8),
            icon.Pinned(Anchor.Left, 46).Pivoted(Anchor.Middle),
            kit.Title("0", 92, out var count).Sized(116, 110).Pinned(Anchor.Left, 90),
            new ResourceCounterUI { CounterText = count, FillImage = fill, Icon = icon },
        }.Spanning(Anchor.BottomLeft, Anchor.BottomRight, Margin, -398, Margin, 314);
    }

    private static RectNode GetEnergy(Kit kit, out GetResourceRewardButton button)
    {
        var (video, tickets) = kit.VideoOrTicket(96);
        var offer = new RectNode("Offer")
        {
            kit.Fact("energy", 44, out var count).AlongBottom(62), video.Filling(bottom: 64), tickets.Rect.Filling(bottom: 64),
        }.Filling(left: -22, right: -22);
        var clock = kit.Clock(80);
        var resting = kit.RestingLook(out var time);
        var timer = new CooldownTimer { RemainingTime = time, ShowDuration = 0.2f, HideDuration = 0.2f };
        resting.Add(timer);
        var node = kit.BareButton("Get energy", ButtonWidth, ButtonHeight, ButtonLook.Video, null, offer, clock.Pinned(Anchor.Middle).Asleep());
        node.Add(resting);
        node.Add(new LayoutElement { Width = ButtonWidth });
        node.Add(button = new GetResourceRewardButton
        {
            RewardLoaderStatesRoot = video, TicketsGroup = tickets, CountText = count, CooldownTimer = timer,
            DefaultObjects = [offer], LoadingObjects = [clock], TimerOnObjects = [resting],
        });
        return node;
    }
}
