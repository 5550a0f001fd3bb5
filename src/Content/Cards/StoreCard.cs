using Zorvel.Content.Ui;
using Zorvel.Framework.Vexo;

namespace Zorvel.Content.Cards;

/// <summary>The question of our own store, which takes no real money and says so.</summary>
public static class StoreCard
{
    private const int Order = 15000;

    /// <summary>Whether the player wants to buy; the game stands still until he has answered.</summary>
    public static async Task<bool> Ask(World world, string price)
    {
        using var drawings = await world.Drawings.Load(Kit.Drawings);
        bool? answer = null;
        var window = Window(Kit.Of(world), price, pays => answer ??= pays);
        var card = Card.Put(world, nameof(StoreCard), Order, window);
        world.Events.Add(nameof(StoreCard), "asks", price);
        await world.Waits.Until(() => answer != null);
        card.Destroy();
        return answer == true;
    }

    private static RectNode Window(Kit kit, string price, Action<bool> answer)
    {
        var words = kit.Text(VexoKit.getLocalizedString("ui/store/no_money"), 44, out var label);
        (label.Alignment, label.Wraps, label.SmallestSize) = (Anchor.Middle, true, 28);
        var cancel = kit.Button("Cancel", 370, 160, ButtonLook.Plain, () => answer(false));
        cancel.Add(new Translation("ui/store/cancel"));
        return kit.Panel(
            VexoKit.getLocalizedString("ui/store/title"), null,
            kit.Title(price, 130, "FFC531").Sized(700, 160).Pinned(Anchor.Top, 0, -70),
            words.Sized(780, 200).Pinned(Anchor.Top, 0, -230),
            cancel.Pinned(Anchor.Bottom, -200, 16),
            kit.Button("Pay", "ui/store/pay", 370, 160, () => answer(true)).Pinned(Anchor.Bottom, 200, 16)).Sized(940, 770);
    }
}
