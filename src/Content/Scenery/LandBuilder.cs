using System.Numerics;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Scenery;

/// <summary>Builds the land of a world under one of its skies: strips that pass the faster the nearer they are, and small life in them.</summary>
internal sealed class LandBuilder(DrawingLibrary drawings, string skyName)
{
    private const float HazeRow = 900;
    private const float FrontSpeed = 1.12f;

    /// <summary>Three of the arches under which things lie in some worlds.</summary>
    private const float GapBelow = 3 * 540;

    private readonly string _folder = skyName[..skyName.LastIndexOf('/')];
    private readonly Drawing _sky = drawings[skyName];
    private readonly Daylight _light = new(drawings[skyName]);

    public Node Build()
    {
        var strips = new StripBuilder(drawings, _folder, _light);
        return new Node("Land")
        {
            new LevelVariant(),
            new SortingGroup(),
            new SkyBuilder(drawings, _sky, _light).Build(),
            strips.Build("far", 0.1f),
            strips.Build("middle", 0.32f),
            strips.Build("near", 1),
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
    public static Vector2 PointOf(Vector2 place) => new Vector2(place.X, StripBuilder.Horizon - place.Y) * Screen.Unit;

    /// <summary>The air between the land and the road, in which the fighters stand out.</summary>
    private Node Haze()
    {
        var drawing = drawings["effects/haze"];
        var air = new Node("Air")
        {
            new SpriteView { Sprite = drawing.Whole, Size = new Vector2(SkyBuilder.Width, drawing.Size.Y * Screen.Unit), Color = _light.Haze },
        }.At(PointOf(new Vector2(0, HazeRow)));
        return new Node("Haze") { new Backdrop(), air };
    }

    /// <summary>Light behind the tower, so that the eye finds it first.</summary>
    private Node Shine() => new Node("Shine")
    {
        new SpriteView { Sprite = drawings["effects/halo"].Whole, Color = _light.Shine },
    }.Scaled(2.9f, 4.4f).At(0, 1.8f);

    private Node Motes()
    {
        var kinds = _sky.Has("motes") ? _sky.Numbers("motes") : [];
        return new Node("Motes") { new Backdrop(), new MotesInAir([.. kinds.Select(number => drawings[$"{_folder}/mote-{number}"])], _light.TintOf("near")) };
    }
}
