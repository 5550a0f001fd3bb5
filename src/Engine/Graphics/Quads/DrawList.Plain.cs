using System.Numerics;

namespace Engine;

public sealed partial class DrawList
{
    private Texture? _white;

    /// <summary>An area of one colour.</summary>
    public void Add(Bounds area, in Matrix3x2 place, Color color)
    {
        _white ??= MakeWhite();
        Add(new Picture(_white, new(1, 1, 1, 1)), area, place, color, null);
    }

    private static Texture MakeWhite()
    {
        var pixels = new Pixels(3, 3);
        pixels.Data.AsSpan().Fill(255);
        return new Texture(pixels);
    }
}
