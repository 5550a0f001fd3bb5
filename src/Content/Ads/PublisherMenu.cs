using Zorvel.Content.Loading;
using Zorvel.Content.Ui;

namespace Zorvel.Content.Ads;

/// <summary>What our stand-in for the publisher's kit tells developers about itself.</summary>
public static class PublisherMenu
{
    private const int Order = 21000;

    /// <summary>Does nothing while it is open.</summary>
    public static async Task Show(World world, params string[] facts)
    {
        if (world.Scenes.Forever.Roots.Any(root => root.Name == nameof(PublisherMenu)))
            return;
        using var drawings = await world.Drawings.Load(Kit.Drawings);
        var isOpen = true;
        var kit = Kit.Of(world);
        var text = kit.Text(string.Join("\n", facts), 44, out var label).Filling(20, 70, 20, 20);
        label.Alignment = Anchor.TopLeft;
        var menu = world.Scenes.Put(new RectNode(nameof(PublisherMenu))
        {
            new Canvas { Order = Order },
            new StaysInView(),
            new RayCaster(),
            new PlainArea { Color = Color.Hex("#2B1B33B0") },
            kit.Panel("PUBLISHER", () => isOpen = false, text).Sized(900, 700),
        }.Covering(world.Screen));
        menu.KeepForever();
        await world.Waits.While(() => isOpen);
        menu.Destroy();
    }
}
