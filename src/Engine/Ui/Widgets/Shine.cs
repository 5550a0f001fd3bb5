namespace Engine;

/// <summary>A band of light that runs over the image of the same node, in its shape.</summary>
public sealed class Shine : UiComponent, IDrawable
{
    private const int Strips = 24;

    private static readonly Material Light = new() { Fill = 1, Additive = true };

    /// <summary>Where the middle of the band is: −1 is left of the image, 0 in its middle, 1 right of it.</summary>
    public float Offset { get; set; } = -1;

    /// <summary>The width of the band as a part of the image.</summary>
    public float Width { get; set; } = 0.4f;

    public Color Color { get; set; } = Color.White.WithAlpha(0.45f);

    int IDrawable.Order => 0;

    public void Draw(DrawList list)
    {
        if (Node.Get<Image>() is not { IsActiveAndEnabled: true, Sprite: { } sprite } image || MathF.Abs(Offset) >= 1)
            return;
        var color = Color.Fade(CanvasGroup.AlphaOf(Node));
        var area = Rect.WorldBounds;
        var outer = list.Clip;
        var width = area.Width * Width;
        var left = area.Center.X + Offset * (area.Width + width) / 2 - width / 2;
        for (var i = 0; i < Strips; i++)
        {
            var strip = new Bounds(left + width * i / Strips, area.Bottom, width / Strips, area.Height);
            list.Clip = outer?.Intersect(strip) ?? strip;
            var strength = MathF.Sin((i + 0.5f) / Strips * MathF.PI);
            image.Draw(list, sprite, color.Fade(strength), Light);
        }
        list.Clip = outer;
    }
}
