/*
 * Shows a rolling tower in a land chosen by the subject, with nests, flying coins and damage
 * numbers over it. SubjectsIn finds the possible subjects from the names of the loaded drawings,
 * and Build turns the chosen one into the names of a land and its nests for ShownLevel. The coin
 * counter is shared: ShownLevel gets its text and icon, while the interface page displays it.
 */
using Zorvel.Content.Effects;
using Zorvel.Content.Templates.Level;
using Zorvel.Content.Ui;

namespace Zorvel.Content.Showcases;

/// <summary>The tower rolls through a world under one of its skies; its nests take hits and fall, coins fly, numbers jump.</summary>
public sealed class LevelShowcase : Showcase
{
    private const int InterfaceOrder = 5000;

    private static readonly string[] Flying =
        ["props/coin", "ui/icon-gem", "ui/icon-exp", "ui/icon-key", "ui/icon-energy", "ui/icon-ticket", "effects/halo"];

    public override IReadOnlyList<string> Drawings => [.. Kit.Drawings, .. AllEffects.Drawings, "ui/icon-coin", .. Flying];

    /// <summary>Each world under each of its skies, bare or with one of its sights.</summary>
    public override IEnumerable<string> SubjectsIn(World world) =>
        from name in world.Drawings.Names
        let words = name.Split('/')
        where words is ["worlds", _, ['s', 'k', 'y', ..]]
        from sight in SightsOf(world, words[1]).Prepend("")
        select $"{words[1]}/{words[2]}{sight}";

    public override IEnumerable<Node> Build(World world)
    {
        var camera = new CameraView { Background = Color.Hex(Kit.Plum) };
        var tower = new ShownTower();
        // The part before the first slash is the world, whose nests are looked up below:
        // "farm/sky-2" leads to the land "Lands/Of/farm/sky-2" and to the nests of "farm".
        var land = Subject ?? "city/sky";
        // Made ahead of the page that shows it, because ShownLevel needs its text and its coin
        // icon.
        var counter = Kit.Of(world).Counter("coin", "0", out var coins).Pinned(Anchor.TopRight, -40, -60);
        yield return new Node("Rig") { new Node("Camera") { camera } };
        yield return new Node("Stage")
        {
            new LevelStage(camera), tower,
            new ShownLevel($"Lands/Of/{land}", [.. NestsOf(world, land.Split('/')[0])])
            {
                ShownTower = tower, Camera = camera, Counter = coins, CoinIcon = counter.Find("coin")!,
            },
        };
        var page = new RectNode("Interface")
        {
            new Canvas { Order = InterfaceOrder },
            DamageNumbers.Panel(world),
            counter,
            Coins.FlightPanel(world),
        };
        page.Add(new HangsOnCamera(camera));
        yield return page;
    }

    /// <summary>
    /// The name "worlds/farm/sight-barn" splits into "worlds/farm" and "barn" and gives "/barn",
    /// ready to be put after a sky. Names ending in "-lights" are left out, so they don't become
    /// subjects.
    /// </summary>
    private static IEnumerable<string> SightsOf(World world, string home) =>
        from name in world.Drawings.Names
        let sight = name.Split("/sight-")
        where sight.Length == 2 && sight[0] == $"worlds/{home}" && !name.EndsWith("-lights", StringComparison.Ordinal)
        select $"/{sight[1]}";

    /// <summary>
    /// Nests are counted from 1 until a number has no drawing, which also ends the otherwise huge
    /// range. With nest-1, nest-2 and nest-4 present only the first two are found, so the numbers
    /// must have no gaps.
    /// </summary>
    private static IEnumerable<string> NestsOf(World world, string home) =>
        Enumerable.Range(1, int.MaxValue).Select(number => $"{home}/nest-{number}")
            .TakeWhile(nest => world.Drawings.Names.Contains($"worlds/{nest}")).Select(static nest => $"Nests/Of/{nest}");

    private sealed class HangsOnCamera(CameraView camera) : Component
    {
        /// <summary>
        /// Needs a Canvas on the same node; the page has one.
        /// </summary>
        protected override void OnStart() => Node.Need<Canvas>().HangOn(camera);
    }
}
