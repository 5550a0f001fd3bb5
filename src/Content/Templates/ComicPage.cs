using System.Numerics;
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;

namespace Zorvel.Content.Templates;

/// <summary>
/// Lays the intro out as a page of a comic, of which an upright window shows one panel: what was told stays dimly to the left,
/// what comes next is still a sketch.
/// </summary>
internal sealed class ComicPage : Component, ILateUpdate
{
    private const float Gutter = 50;

    /// <summary>Of the panels beside the one that plays.</summary>
    private const float Scale = 0.86f;

    /// <summary>Panels on each side that the widest windows can show.</summary>
    private const int Reach = 3;

    private const int Behind = -10;
    private const int Before = 10;

    private static readonly Vector2 Panel = Shot.Middle * 2;

    /// <summary>The cover and the shots.</summary>
    private readonly List<RectNode> _told;

    /// <summary>Each takes the place of a shot that is still to come; the last one stays a sketch.</summary>
    private readonly List<(int Panel, RectNode Node)> _sketches;

    /// <summary>What belongs to a place on the page, whichever panel comes to lie there.</summary>
    private readonly List<(int Slot, RectNode Node)> _rims = [.. Slots().Select(static slot => (slot, Frame(slot)))];

    private readonly List<(int Slot, RectNode Node)> _shades = [.. Slots().Where(static slot => slot < 0).Select(static slot => (slot, Shade(slot)))];
    private (int Panel, bool IsWide) _shown;

    /// <param name="shots">Their clip wakes one after the other.</param>
    private ComicPage(World world, IEnumerable<RectNode> shots)
    {
        _told = [Cover(world), .. shots];
        _sketches = [.. Enumerable.Range(2, _told.Count - 1).Select(panel => (panel, Sketch(world, $"story/intro/sketch-{panel}")))];
    }

    /// <summary>Adds the rest of the page to a film.</summary>
    public static void Add(World world, Node film, IReadOnlyList<RectNode> shots)
    {
        var page = new ComicPage(world, shots);
        film.Add(page);
        Wings.LoadAhead(world, "story/intro/page-wing");
        film.Add(Layer("Page", Behind, [Wings.Mirrored(world, "story/intro/page-wing"), .. page._rims.Select(static rim => rim.Node)]));
        foreach (var panel in page._told.Concat(page._sketches.Select(static sketch => sketch.Node)))
            film.Add(panel);
        film.Add(Layer("Shades", Before, page._shades.Select(static shade => shade.Node)));
    }

    /// <summary>A window in the page, as large as the picture, through which something is seen.</summary>
    public static RectNode Window(string name, params IEnumerable<Node> contents) =>
        new RectNode(name) { new RectClip(), contents }.Sized(Panel.X * Screen.Unit, Panel.Y * Screen.Unit);

    public void LateUpdate()
    {
        var (current, isWide) = (_told.FindLastIndex(static panel => panel.ActiveSelf), World.Screen.Beside > 0);
        if (current < 1 || (current, isWide) == _shown)
            return;
        _shown = (current, isWide);
        foreach (var (panel, node) in _told.Index())
            Lay(node, panel - current);
        _told[0].SetActive(isWide);
        foreach (var (panel, node) in _sketches)
        {
            Lay(node, panel - current);
            node.SetActive(isWide && panel > current);
        }
        foreach (var (slot, node) in _rims.Concat(_shades))
            node.SetActive(isWide && slot + current >= 0 && slot + current <= _sketches[^1].Panel);
    }

    private static IEnumerable<int> Slots() => Enumerable.Range(-Reach, 2 * Reach + 1);

    private static void Lay(RectNode panel, int slot)
    {
        panel.LocalPosition = new Vector2(Middle(slot) * Screen.Unit, 0);
        panel.LocalScale = new Vector2(slot == 0 ? 1 : Scale);
    }

    private static float Middle(int slot) =>
        slot == 0 ? 0 : Math.Sign(slot) * (Panel.X / 2 + Gutter - Panel.X * Scale / 2) + slot * Panel.X * Scale + (slot - Math.Sign(slot)) * Gutter;

    private static RectNode Layer(string name, int order, IEnumerable<RectNode> contents) =>
        new RectNode(name) { new Canvas { Order = order }, contents }.Sized(Panel.X, Panel.Y).Scaled(Screen.Unit);

    private static RectNode Frame(int slot) => At(slot, 24, new RectNode("Frame")
    {
        new PlainArea { Color = Color.Hex(Kit.Plum), IsRayCastTarget = false },
        new RectNode("Line") { new PlainArea { Color = Color.Hex(slot > 0 ? "8F86CE" : Kit.Cream), IsRayCastTarget = false } }.Filling(6, 6, 6, 6),
        // Seen until the picture is painted.
        new RectNode("Paper") { new PlainArea { Color = Color.Hex("#2E2760"), IsRayCastTarget = false } }.Filling(12, 12, 12, 12),
    });

    private static RectNode Shade(int slot) =>
        At(slot, 24, new RectNode("Shade") { new PlainArea { Color = Color.Hex("#1B1233").WithAlpha(0.4f + 0.12f * -slot), IsRayCastTarget = false } });

    private static RectNode At(int slot, float rim, RectNode node)
    {
        var size = Panel * (slot == 0 ? 1 : Scale) + new Vector2(rim);
        return node.Sized(size.X, size.Y).At(Middle(slot), 0);
    }

    private static RectNode Cover(World world)
    {
        var title = Kit.Of(world).Title("ZORVEL", 230, Kit.Yellow).Filling(bottom: 1400);
        return Window("Cover", Print(world, "story/intro/cover"), Layer("Title", 1, [title])).Asleep();
    }

    private static RectNode Sketch(World world, string drawing) => Window("Sketch", Print(world, drawing)).Asleep();

    private static Node Print(World world, string drawing)
    {
        Wings.LoadAhead(world, drawing);
        var print = Figure.Build(world.Drawings.Find(drawing), Shot.Middle);
        print.Add(new DrawingsWhileActive(drawing));
        return print;
    }
}
