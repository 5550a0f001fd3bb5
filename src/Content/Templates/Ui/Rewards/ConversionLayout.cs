using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Services;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Templates;

/// <summary>What becomes of the coins after a won level.</summary>
[Catalog]
public static class ConversionLayout
{
    private const int LeapingCoins = 9;

    public static RectNode ConversionPanel(World world)
    {
        var kit = Kit.Of(world);
        var claim = kit.Captioned("Claim", Localization.Backpack.CLAIM, 740, 236, ButtonLook.Go, out var claimButton);
        claim.Add(new EscapeKey());
        var animation = new ClipPlayer { Clips = [WindowMotions.Conversion] };
        var heap = kit.CoinPile(150).Pinned(Anchor.Bottom);
        var pile = new RectNode("Pile") { heap, kit.Title("", 110, out var pileCount, Kit.Gold).Sized(700, 130).Pinned(Anchor.Bottom, 0, -118) }
            .Sized(400, 320).Pinned(Anchor.Top, 0, -290);
        var backpack = ConversionBackpack(world, kit, out var fill, out var saved, out var sparkles);
        var stream = CoinStream(kit, pile, backpack);
        return new RectNode
        {
            new IDComponent(),
            new CanvasGroup { Alpha = 0 },
            animation,
            new ConversionPanel
            {
                ShowDuration = 0.25f, HideDuration = 0.2f, Animation = animation, ClaimButton = claimButton,
                GoldPile = heap, GoldPileCountBackpack = pileCount, BackPackCoinsTitle = saved, BackpackIconFillImage = fill,
                BackpackIconImage = backpack, CoinStream = stream, Sparkles = sparkles,
            },
            kit.Glory(-70),
            kit.Banner(out _).Sized(1000, 172).Pinned(Anchor.Top, 0, -70).Saying(Localization.Backpack.GOLD_SAVED_IN_BACKPACK),
            pile,
            backpack,
            stream.Node,
            Explanation(kit),
            claim.Pinned(Anchor.Bottom, 0, 134),
        }.Filling();
    }

    private static RectNode Explanation(Kit kit)
    {
        var words = kit.Title("", 44, out var label).Sized(940, 170).Pinned(Anchor.Bottom, 0, 382);
        label.Wraps = true;
        return words.Saying(Localization.Backpack.WHAT_IS_KEPT);
    }

    /// <summary>A pale one that fills up with colour.</summary>
    private static RectNode ConversionBackpack(World world, Kit kit, out Image fill, out Label saved, out IReadOnlyList<ParticleSystem> sparkles)
    {
        var pieces = new Pieces(world.Drawings);
        sparkles = [pieces.Ring(4, life: 0.45f), pieces.Twinkles(18, 2.4f, 1.4f, Bits.Sparkles)];
        foreach (var sparkle in sparkles)
            sparkle.StartsItself = false;
        var sprite = world.Drawings["props/backpack"].Whole;
        var pale = new Image { Sprite = sprite, Color = Color.Hex("A99BE0"), Material = new Material { Fill = 0.5f }, IsRayCastTarget = false };
        fill = new Image { Sprite = sprite, FillFrom = FillFrom.Bottom, IsRayCastTarget = false };
        return new RectNode("Backpack")
        {
            new RectNode("Empty") { pale }.Filling(), new RectNode("Full") { fill }.Filling(),
            kit.Title("0", 150, out saved).Sized(460, 180).Pinned(Anchor.Middle, 0, -70),
            new Node("Sparkles") { sparkles[0], new Node("Twinkles") { sparkles[1] } }.Scaled(1 / Screen.Unit),
        }.Sized(500, 500).Pinned(Anchor.Middle, 0, -150);
    }

    private static CoinStream CoinStream(Kit kit, RectNode pile, RectNode backpack)
    {
        var from = new RectNode("From").Sized(0, 0).Pinned(Anchor.Middle);
        var to = new RectNode("To").Sized(0, 0).Pinned(Anchor.Middle, 0, 120);
        pile.Add(from);
        backpack.Add(to);
        var coins = Enumerable.Range(0, LeapingCoins).Select(_ => kit.Icon("coin", 96).Asleep()).ToList();
        var stream = new CoinStream { From = from, To = to, Coins = coins };
        _ = new RectNode("Stream") { stream, coins }.Filling();
        return stream;
    }
}
