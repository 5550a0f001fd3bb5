using Zorvel.Content.Ui;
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

    /// <summary>The face of the start button where starts cost fuel: its caption moves up, and the tank stands below.</summary>
    public static (FuelUIComponent Tank, Label Title) StartFace(Kit kit)
    {
        var bar = kit.Bar(1, out var fill, "bar-fill-energy").Filling(left: 30, top: 2, bottom: 2);
        var tank = new RectNode("Tank")
        {
            bar, kit.Icon("fuel", 74).Pinned(Anchor.Left, -8, 2), kit.Title("", 36, out var count).Filling(left: 72, right: 16, bottom: 2),
        }.Sized(250, 62);
        var timer = kit.Title("", 32, out var regeneration, "FFF4DC").Sized(236, 62);
        var face = new FuelUIComponent { FuelCountText = count, FuelBar = fill, FuelRegenText = regeneration };
        _ = new RectNode("Fuel face")
        {
            face,
            kit.Title("", 76, out var title).Filling(top: -4, bottom: 58),
            new RectNode("Fuel") { new RowGroup { ChildAlignment = Anchor.Middle, Spacing = 6 }, tank, timer }.AlongBottom(62),
        }.Filling().Asleep();
        return (face, title);
    }
}
