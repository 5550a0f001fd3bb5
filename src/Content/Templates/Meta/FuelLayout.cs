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
        node.Add(counter = new FuelCounterUI { FuelCounterText = amount });
        return node;
    }

    /// <summary>A counter that leads to the fuel in the shop.</summary>
    public static RectNode Wallet(Kit kit)
    {
        var node = kit.Wallet("fuel", out var amount, out var more);
        node.Add(new FuelCounterUI { FuelCounterText = amount, RedirectButton = more });
        return node;
    }

    /// <summary>The face of the start button where starts cost fuel: its caption moves up, and the tank stands below.</summary>
    public static (FuelUIComponent Tank, Label Title) StartFace(Kit kit)
    {
        var bar = kit.Bar(1, out var fill, "bar-fill-energy").Filling(left: 30, top: 2, bottom: 2);
        var tank = new RectNode("Tank")
        {
            bar, kit.Icon("fuel", 74).Pinned(Anchor.Left, -8, 2), kit.Title("", 36, out var count).Filling(left: 72, right: 48, bottom: 2),
            kit.Picture("icon-plus").Sized(36, 36).Pinned(Anchor.Right, -12),
        }.Sized(266, 62).With(out DefaultButton more);
        var timer = kit.Title("", 32, out var regeneration, "FFF4DC").Sized(222, 62);
        var face = new FuelUIComponent { FuelCountText = count, FuelBar = fill, FuelRegenText = regeneration, ProgressButton = more };
        _ = new RectNode("Fuel face")
        {
            face,
            kit.Title("", 76, out var title).Filling(top: -4, bottom: 58),
            new RectNode("Fuel") { new RowGroup { ChildAlignment = Anchor.Middle, Spacing = 6 }, tank, timer }.AlongBottom(62),
        }.Filling().Asleep();
        return (face, title);
    }
}
