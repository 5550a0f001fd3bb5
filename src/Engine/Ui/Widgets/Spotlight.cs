using System.Numerics;

namespace Engine;

/// <summary>A round light about the middle of its rectangle; its colour covers all else, to the edges of any window.</summary>
public sealed class Spotlight : Graphic
{
    private const float Rim = 5;
    private const float HalfShade = 0.5f;
    private const float ShadeWidth = 2.6f;

    /// <summary>Farther from the light than any window reaches.</summary>
    private const float Beyond = 12000;

    /// <summary>In drawing units; at 0 all is dark.</summary>
    public float Radius { get; set; }

    protected override void Draw(DrawList list, Bounds area, in Matrix3x2 place, Color color)
    {
        var center = Matrix3x2.CreateTranslation(area.Center) * place;
        var (inner, outer) = (Radius + Rim, Radius * ShadeWidth + Rim);
        var halfShade = color.Fade(HalfShade);
        list.AddRing(Radius, inner, center, color.WithAlpha(0), halfShade);
        list.AddRing(inner, outer, center, halfShade, color);
        list.AddRing(outer, Beyond, center, color, color);
    }
}
