using System.Numerics;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Scenery;

/// <summary>Builds the land of a world under one of its skies: strips that pass the faster the nearer they are, and small life in them.</summary>
/// <param name="folder">The drawings of the world, such as "worlds/farm".</param>
/// <param name="sight">The level's landmark; none stands in the land of a boss.</param>
internal sealed class LandBuilder(DrawingLibrary drawings, string folder, string skyName, string? sight)
{
    /// <summary>The row of the drawings on which height 0 lies.</summary>
    public const float Horizon = 1050;

    private const float HazeRow = 900;
    private const float FrontSpeed = 1.12f;

    /// <summary>Three of the arches under which things lie in some worlds.</summary>
    private const float GapBelow = 3 * 540;

    /// <summary>How far right of the tower the sight stands when the level begins.</summary>
    private const float SightAhead = 340;

    private readonly Drawing _sky = drawings[$"{folder}/{skyName}"];
    private readonly Drawing? _sight = sight == null ? null : drawings[$"{folder}/sight-{sight}"];

    private Daylight Light => field ??= new Daylight(_sky);

    public Node Build()
    {
        var strips = new StripBuilder(drawings, folder, Light);
        return new Node("Land")
        {
            new LevelVariant(),
            new SortingGroup(),
            new SkyBuilder(drawings, _sky, Light.Rays).Build(),
            strips.Build("far", 0.1f),
            Middle(strips),
            Near(strips),
            Haze(),
            strips.Build("road", 1),
            strips.Build("front", FrontSpeed),
            strips.Build("below", FrontSpeed, gap: GapBelow),
            Shine(),
            Motes(),
            new Node("Shade") { new SideShade() },
        };
    }

    /// <summary>From a point of a drawing of the land to its place in the world.</summary>
    public static Vector2 PointOf(Vector2 place) => new Vector2(place.X, Horizon - place.Y) * Screen.Unit;

    /// <summary>A sight may name the column of this strip before which it stands out when the level begins.</summary>
    private Node Middle(StripBuilder strips)
    {
        var middle = strips.Build("middle", 0.32f, _sight?.Has("behind") == true ? _sight.Number("behind") - SightAhead : 0);
        middle.Add(new StandsAside());
        return middle;
    }

    /// <summary>What stands at the far kerb. The level begins beside its sight.</summary>
    private Node Near(StripBuilder strips)
    {
        var second = drawings.Find($"{folder}/near-2");
        var near = strips.Build("near", 1, second.Size.X + second.Numbers("calm").Average() - SightAhead, sight: _sight?.Name);
        near.Add(new StandsAside());
        return near;
    }

    /// <summary>The air between the land and the road, in which the fighters stand out.</summary>
    private Node Haze()
    {
        var drawing = drawings["effects/haze"];
        var air = new Node("Air")
        {
            new SpriteView { Sprite = drawing.Whole, Size = new Vector2(SkyBuilder.Width, drawing.Size.Y * Screen.Unit), Color = Light.Haze },
        }.At(PointOf(new Vector2(0, HazeRow)));
        return new Node("Haze") { new Backdrop(), air };
    }

    /// <summary>Light behind the tower, so that the eye finds it first.</summary>
    private Node Shine() => new Node("Shine")
    {
        new SpriteView { Sprite = drawings["effects/halo"].Whole, Color = Light.Shine },
    }.Scaled(2.9f, 4.4f).At(0, 1.8f);

    private Node Motes()
    {
        var kinds = _sky.Has("motes") ? _sky.Numbers("motes") : [];
        return new Node("Motes") { new Backdrop(), new MotesInAir([.. kinds.Select(number => drawings[$"{folder}/mote-{number}"])], Light.TintOf("near")) };
    }
}

/// <summary>Moves what a level begins beside to where the buttons of the home screen leave it free, as far as there is room beside the picture.</summary>
public sealed class StandsAside : FitsWindow
{
    private const float Farthest = 560;

    protected override void Fit() => Node.LocalPosition = new Vector2(Math.Min(World.Screen.Beside, Farthest) * Screen.Unit, 0);
}
