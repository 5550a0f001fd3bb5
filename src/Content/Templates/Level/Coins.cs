/*
 * Builds the nodes that fly to the counters and the panel that sends them. The public methods
 * choose a picture and a size; Coin or Icon then puts the picture on the common base from Flying.
 * All maps each kind to the template of its method, and FlightPanel gives that map to
 * CoinsFlightPanel together with three sleeping shines. A new kind needs both a method here and an
 * entry in All.
 */
using Zorvel.Content.Scenery;
using Zorvel.Content.Ui;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Flights;

namespace Zorvel.Content.Templates.Level;

/// <summary>What flies to the counters, one template for each kind.</summary>
[Catalog]
public static class Coins
{
    public static Node Classic(World world) => Coin(world, 74);

    public static Node Mini(World world) => Coin(world, 52);

    public static Node AfterLevelLose(World world) => Coin(world, 84);

    public static Node AfterLevelWin(World world) => Coin(world, 84);

    public static Node Hard(World world) => Icon(world, "gem", 84);

    public static Node XpCoin(World world) => Icon(world, "exp", 78);

    public static Node HardShop(World world) => Icon(world, "gem", 92);

    public static Node BossKey(World world) => Icon(world, "key", 92);

    public static Node EnergyAfterCheckpoint(World world) => Icon(world, "energy", 84);

    public static Node Tickets(World world) => Icon(world, "ticket", 92);

    /// <summary>
    /// The methods are passed on, not called here. A key written twice would raise no error: with
    /// this initializer the later entry replaces the earlier one.
    /// </summary>
    public static IReadOnlyDictionary<CoinType, Template> All(World world) => new Dictionary<CoinType, Template>
    {
        [CoinType.classic] = world.Assets.Template(Classic),
        [CoinType.mini] = world.Assets.Template(Mini),
        [CoinType.afterLevelLose] = world.Assets.Template(AfterLevelLose),
        [CoinType.hard] = world.Assets.Template(Hard),
        [CoinType.afterLevelWin] = world.Assets.Template(AfterLevelWin),
        [CoinType.xpCoin] = world.Assets.Template(XpCoin),
        [CoinType.hardShop] = world.Assets.Template(HardShop),
        [CoinType.bossKey] = world.Assets.Template(BossKey),
        [CoinType.energyAfterCheckpoint] = world.Assets.Template(EnergyAfterCheckpoint),
        [CoinType.tickets] = world.Assets.Template(Tickets),
    };

    /// <summary>The panel with all of them, for the screen in which a mode is played.</summary>
    public static RectNode FlightPanel(World world)
    {
        // Made before the panel because each shine is both its child and a field of
        // CoinsFlightPanel.
        var (back, backEnergy, storeBack) = (Shine(world, "#FFE27A"), Shine(world, "#8CF3FF"), Shine(world, "#E3C6FF"));
        return new RectNode("Coins")
        {
            new CanvasGroup { BlocksRayCasts = false, Interactable = false },
            new CoinsFlightPanel { CoinsTemplates = All(world), Back = back, BackEnergy = backEnergy, StoreBack = storeBack },
            back, backEnergy, storeBack,
        }.Filling();
    }

    private static RectNode Shine(World world, string color) =>
        new RectNode("Shine") { Kit.Of(world).Drawing("effects/halo", color) }
            .Sized(620, 620).Asleep();

    /// <summary>
    /// Builds a coin from three pictures of its sides. All three are children from the start, and
    /// CoinSpin gets references to the same nodes.
    /// </summary>
    private static Node Coin(World world, float size)
    {
        var drawing = world.Drawings["props/coin"];
        var (front, tilted, edge) = (Side("front"), Side("tilted"), Side("edge"));
        var coin = Flying(size);
        coin.Add(new CoinSpin { Front = front, Tilted = tilted, Edge = edge });
        coin.Add(front);
        coin.Add(tilted);
        coin.Add(edge);
        return coin;

        RectNode Side(string name)
        {
            // Takes the first sprite of the part; further layers of a side would not be seen.
            var sprite = drawing[name].Sprites[0].Sprite;
            // One scale for all sides, from the width of the whole drawing, so that a narrow side
            // stays narrow. With a drawing 148 wide and a size of 74 the scale is 0.5, and a side
            // of 40 by 148 becomes 20 by 74.
            var scale = size / drawing.Size.X;
            return new RectNode(name) { new Image { Sprite = sprite, IsRayCastTarget = false } }.Sized(sprite.Size.X * scale, sprite.Size.Y * scale);
        }
    }

    private static Node Icon(World world, string name, float size)
    {
        var icon = Flying(size);
        // The picture keeps its ratio inside the square from Flying, so an icon that is not square
        // is not stretched.
        icon.Add(new Image { Sprite = world.Drawings[$"ui/icon-{name}"].Whole, KeepsRatio = true, IsRayCastTarget = false });
        return icon;
    }

    private static RectNode Flying(float size)
    {
        // The group stands on the node and is also handed to the controller, so both mean the same
        // one.
        var group = new CanvasGroup { BlocksRayCasts = false };
        return new RectNode { group, new FlyingCoinController { CanvasGroup = group } }.Sized(size, size);
    }
}
