/*
 * Builds the road map window: sky and clouds at the back, a scrolling list of level rows, and
 * banks of cloud over the list's edges. RoadmapPanel makes the shared pieces first (one cloud
 * material, one marker, one list) and gives them to RoadmapScroller along with a function that
 * builds rows. Each row from MapRow holds two islands from Island, which is written once for both
 * sides and mirrored by roadSide. Positions in the row, the island and the road depend on one
 * another, so change them together.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Loading;
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Roadmap;

namespace Zorvel.Content.Templates;

/// <summary>The road map of the levels.</summary>
[Catalog]
public static class RoadmapLayout
{
    /// <summary>Between these the list shows four whole rows; banks of cloud hide its edges.</summary>
    private const float ListTop = 222, ListBottom = 96;

    /// <summary>
    /// The width is also used to mirror the road for islands on the right, so a new width moves
    /// that road as well.
    /// </summary>
    private static readonly Vector2 IslandSize = new(420, 332);

    /// <summary>Where the road leaves an island to the right; to the left it is the mirror image.</summary>
    private static readonly Vector2 RoadMiddle = new(505, 28);

    public static RectNode RoadmapPanel(World world)
    {
        var kit = Kit.Of(world);
        // One material is shared by the middle of the clouds, both wings and the scroller's
        // GradientBack. A change made through the scroller therefore shows on the whole sky at
        // once; separate materials would leave seams.
        var clouds = new Material();
        // Made early because both the scroller and the Rows node need the same marker. As a child
        // of Rows it travels with the islands.
        var marker = Marker(world, kit);
        var list = new RecyclingList();
        // Row is a function and not a finished row: each call builds a fresh row with its own
        // islands and fog.
        var scroller = new RoadmapScroller
        {
            ScrollView = list, Row = () => MapRow(world, kit), GradientBack = clouds, Marker = marker,
            FloatingSprites = new(world.Drawings.Sprites("map/rock-1", "map/rock-2", "map/rock-3")),
        };
        // Rows come when they are needed; what they show is loaded with the window.
        _ = MapRow(world, kit);
        Wings.LoadAhead(world, "map/clouds-wing", "map/bank-wing", "map/fog-wing");
        var close = kit.CloseButton().With(out DefaultButton hideButton);
        return new RectNode
        {
            new IDComponent(),
            new CanvasGroup { Alpha = 0 },
            new RoadmapPageWindow { ShowDuration = 0.3f, HideDuration = 0.2f, Scroller = scroller, HideButton = hideButton, UniverseText = MapTitle(kit, out var title) },
            new RectNode("Sky") { new SpansWindow(), new Image { Sprite = world.Drawings["map/sky"].Whole } }.Filling(),
            new RectNode("Clouds")
            {
                new RectNode("Middle") { new Image { Sprite = world.Drawings["map/clouds"].Whole, Material = clouds, IsRayCastTarget = false } }.Filling(),
                Wings.Mirrored(world, "map/clouds-wing", clouds),
            }.Filling(),
            Kit.Scrolling("List", new RectNode("Rows") { marker.Node }, new SpansWindow(), list, scroller).Filling(top: ListTop, bottom: ListBottom),
            Bank(kit).Pinned(Anchor.Top),
            Bank(kit).Scaled(-1, -1).Pinned(Anchor.Bottom, 0, 132),
            title,
            close.Pinned(Anchor.TopRight, -24, -30),
        }.Filling();
    }

    /// <summary>
    /// The button node has to exist before OpenRoadMapButton is made, since that component takes
    /// the Button found in this same node.
    /// </summary>
    public static RectNode MapButton(Kit kit)
    {
        var button = kit.BareButton("Map", 216, 236, ButtonLook.Plain, null, kit.Icon("map", 130));
        button.Add(new OpenRoadMapButton { RoadmapButton = button.Need<Button>() });
        return button;
    }

    /// <summary>
    /// Used for both edges of the list. The lower bank is scaled by -1 on both axes, which turns
    /// the same drawing through half a circle.
    /// </summary>
    private static RectNode Bank(Kit kit) => kit.Wide("Bank", "map/bank").Sized(1080, 300);

    /// <summary>
    /// Gives the label back and the ribbon out, so the caller can set UniverseText inside its
    /// initializer and add the ribbon further down. The call must stay above the place where the
    /// ribbon is used.
    /// </summary>
    private static Label MapTitle(Kit kit, out RectNode ribbon)
    {
        ribbon = kit.Banner(out var text).Pinned(Anchor.Top, 0, -30);
        return text;
    }

    private static RoadmapMarker Marker(World world, Kit kit)
    {
        // The pivot is at the bottom, so the foot of the pin marks the spot, and any scaling or
        // turning happens around that foot.
        var pin = new RectNode("Pin") { kit.Drawing("map/pin"), kit.Icon("hero", 104).Pinned(Anchor.Top, 0, -20) }.Sized(150, 182).Pivoted(Anchor.Bottom);
        // Puts the foot exactly on the marker's own point, which has no size. Any other offset
        // would make the pin miss the level it is moved to.
        pin.AnchoredPosition = Vector2.Zero;
        var marker = new RoadmapMarker();
        _ = new RectNode("Marker") { marker, new ClipPlayer { Clip = MapMotions.Pin, StartsItself = true }, pin }.Sized(0, 0).Pinned(Anchor.Top);
        return marker;
    }

    private static RectNode MapRow(World world, Kit kit)
    {
        // Measured from the middle of the row, the left island covers -505 to -85 and the right
        // one 85 to 505. That leaves a gap of 170 between them and 35 to each edge of the 1080
        // wide row.
        var (left, right) = (Island(world, kit, roadSide: 1), Island(world, kit, roadSide: -1));
        // The fog is 500 high on a row of 400 and starts 60 above it, so it reaches 60 into the
        // row above and 40 into the one below, hiding the joints.
        var fog = kit.Wide("Fog", "map/fog").Sized(1080, 500).Pinned(Anchor.Top, 0, 60);
        return new RectNode("Row")
        {
            new GroupElementView { Left = left, Right = right, FogObject = fog },
            left.Rect.Pinned(Anchor.Top, -505, -34).Pivoted(Anchor.TopLeft), right.Rect.Pinned(Anchor.Top, 85, -34).Pivoted(Anchor.TopLeft), fog,
        }.Sized(1080, 400);
    }

    /// <param name="roadSide">1 where the road leads up to the right, −1 where it leads up to the left.</param>
    private static ElementView Island(World world, Kit kit, int roadSide)
    {
        // The road fills from its lower end, so a growing fill amount draws it upwards from this
        // island.
        var road = new Image { Sprite = world.Drawings["map/island-road"].Whole, FillFrom = FillFrom.Bottom, IsRayCastTarget = false };
        var island = new Image { IsRayCastTarget = false };
        var sparkles = new Pieces(world.Drawings).Twinkles(20, 2.4f, 1.4f, Bits.Sparkles);
        // The sparkles must not play when a row is built. The view holds them and can start them
        // when they are wanted.
        sparkles.StartsItself = false;
        var glow = kit.Figure("map/glow").Pinned(Anchor.Middle, 0, -260).Pivoted(Anchor.Middle);
        // The figure must have a part named "rays". The exclamation mark only silences the
        // compiler, so a renamed part fails here when the row is built.
        glow.Find("rays")!.Add(new Spinner(8));
        // Both numbers are distances from the left edge of the 420 wide island. They keep the flag
        // on the side away from the road.
        var flag = new RectNode("Flag") { new ClipPlayer { Clip = MapMotions.Flag, StartsItself = true }, kit.Figure("map/flag-done") }.Sized(0, 0).Pinned(Anchor.TopLeft, roadSide > 0 ? 56 : 346, -206);
        var markerPoint = new RectNode("Marker point").Sized(0, 0).Pinned(Anchor.Top, 0, -84);
        // The two calls of Line also hand out the title and difficulty nodes, which Sign uses
        // later. The view must therefore be made before Sign is called.
        var view = new ElementView
        {
            StatusImage = flag, GlowImage = glow, RoadImage = road, IslandImage = island, Fog = Mist(kit), FloatingElements = Floating(roadSide, out var floating),
            Animation = new ClipPlayer { Clips = MapMotions.Island }, MarkerPoint = markerPoint, Sparkles = sparkles,
            TitleText = Line(42, Kit.Indigo, out var title), DifficultyText = Line(32, Kit.Brown, out var difficulty),
        };
        // A scale of -1 across mirrors the road picture for islands on the right; its height is
        // untouched.
        var roadNode = new RectNode("Road") { road }.Sized(386, 452).Scaled(roadSide, 1);
        roadNode.AnchorMin = roadNode.AnchorMax = Anchor.TopLeft;
        // With roadSide 1 the road's middle is at 505 from the island's left edge; with -1 it is
        // at 420 - 505 = -85. The islands start at -505 and 85 in the row, so both roads come out
        // at 0, the middle of the row.
        roadNode.AnchoredPosition = new(roadSide > 0 ? RoadMiddle.X : IslandSize.X - RoadMiddle.X, RoadMiddle.Y);
        // The finished node is reached through view.Rect. Inside it the sign is shifted by 55 away
        // from the road: to the left for roadSide 1, to the right for -1.
        _ = new RectNode("Level")
        {
            view, view.Animation, floating, glow, roadNode,
            new RectNode("Island") { island }.Sized(IslandSize.X, IslandSize.Y), flag, (RectNode)view.Fog, Sign(), markerPoint,
            new Node("Sparkles") { sparkles }.Scaled(1 / Screen.Unit),
        }.Sized(IslandSize.X, IslandSize.Y);
        return view;

        // Makes an empty, wrapping label for the view to fill. The node goes out separately
        // because Sign still has to give it its insets.
        Label Line(float size, string color, out RectNode node)
        {
            node = kit.Words("", size, Anchor.Middle, color);
            var label = node.Need<Label>();
            label.Wraps = true;
            return label;
        }

        // Between the edge of the picture and the road that comes up from below.
        RectNode Sign() => new RectNode("Sign")
        {
            kit.Coloured("name-plate", 0.8f, Kit.Cream).Filling(), title.Filling(9, 10, 9, 48), difficulty.Filling(14, 88, 14, 12),
        }.Sized(358, 140).Pinned(Anchor.Top, roadSide * -55, -210);
    }

    /// <summary>
    /// Two puffs of the same drawing, one of them mirrored, cover the island from both sides.
    /// </summary>
    private static RectNode Mist(Kit kit) => new RectNode("Mist")
    {
        Puff(kit, "Fog left", -104, -56, 1), Puff(kit, "Fog right", 108, -38, -1),
    }.Filling();

    /// <summary>
    /// The way is 1 or -1 and only flips the picture; x and y already carry their own signs.
    /// </summary>
    private static RectNode Puff(Kit kit, string name, float x, float y, int way) =>
        new RectNode(name) { kit.Drawing("map/mist") }.Sized(420, 240).Scaled(way, 1).Pinned(Anchor.Middle, x, y);

    /// <summary>
    /// Builds the drifting thing beside an island. Its picture is blank here, and the view gets the
    /// image, the clips and the points to work with.
    /// </summary>
    private static FloatingElementsView Floating(int side, out RectNode node)
    {
        // The points lie at 330, 420 and 560 to the road's side. Multiplying by side turns them
        // into -330, -420 and -560 for an island on the right, while the heights stay the same.
        var picture = Kit.Blank();
        var animation = new ClipPlayer { Clips = MapMotions.Floating };
        var view = new FloatingElementsView
        {
            SpriteImage = picture, SpriteRectAnimation = animation, FloatingPoints = [new(side * 330, -120), new(side * 420, 70), new(side * 560, -90)],
        };
        node = new RectNode("Floating") { view, animation, new RectNode("Thing") { new RectNode("Picture") { picture }.Sized(92, 84) }.Sized(92, 84) }.Sized(0, 0);
        return view;
    }
}
