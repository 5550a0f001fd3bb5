/*
 * Builds three views of the fuel, each with a component that gets the labels and bars to fill.
 * Counter shows the amount, Wallet adds the button to the shop, and StartFace builds the tank with
 * its timer for the start button. StartFace returns the component and the caption, not the node.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Fuel;

namespace Zorvel.Content.Templates;

/// <summary>Where the player sees his fuel.</summary>
internal static class FuelLayout
{
    public static RectNode Counter(Kit kit, out FuelCounterUI counter)
    {
        var node = kit.Counter("fuel", "", out var amount);
        node.Add(counter = new FuelCounterUI { Text = amount });
        return node;
    }

    /// <summary>A counter that leads to the fuel in the shop.</summary>
    public static RectNode Wallet(Kit kit)
    {
        var node = kit.Wallet("fuel", out var amount, out var more);
        node.Add(new FuelCounterUI { Text = amount, RedirectButton = more });
        return node;
    }

    /// <summary>The face of the start button where starts cost fuel: its caption moves up, and the tank stands below.</summary>
    public static (FuelUIComponent Tank, Label Title) StartFace(Kit kit)
    {
        // The bar starts 58 from the left, where the can stands over the tank's end.
        var bar = kit.Bar(1, out var fill, "bar-fill-energy").Filling(left: 58, top: 2, bottom: 2);
        // The icon is made a button of its own, so its image has to take touches, and it gets a
        // name of its own.
        var can = kit.Icon("fuel", 76).With(out DefaultButton more);
        (can.Name, can.Need<Image>().IsRayCastTarget) = ("Get fuel", true);
        can.Add(new RectNode("Plus") { kit.Sheet("button-plain", 0.3f), kit.Icon("plus", 24).Pinned(Anchor.Middle, 0, 2) }.Sized(40, 42).Pinned(Anchor.BottomRight, 10, -4));
        var tank = new RectNode("Tank")
        {
            bar, kit.Title("", 36, out var count).Filling(left: 88, right: 14, bottom: 2), can.Pinned(Anchor.Left, -6, 2),
        }.Sized(246, 62);
        var timer = kit.Title("", 32, out var regeneration, Kit.Cream).Sized(224, 74);
        var face = new FuelUIComponent { FuelCountText = count, FuelBar = fill, FuelRegenText = regeneration, ProgressButton = more };
        // The node needs no variable: the caller reaches it through the returned component. It
        // sleeps until it is wanted.
        _ = new RectNode("Fuel face")
        {
            face,
            kit.Title("", 72, out var title).Filling(top: 4, bottom: 58),
            new RectNode("Fuel") { new RowGroup { ChildAlignment = Anchor.Middle, Spacing = 10 }, tank, timer }.AlongBottom(62),
        }.Filling().Asleep();
        return (face, title);
    }
}
