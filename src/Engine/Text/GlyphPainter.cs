using SkiaSharp;

namespace Engine;

/// <summary>Paints a layer of a letter in white, so that any colour can be laid on it.</summary>
internal readonly struct GlyphPainter(SKPath shape, GlyphLayer layer, GlyphLook look, float size)
{
    /// <summary>What the layer covers, with a clear pixel around it.</summary>
    public SKRectI Area
    {
        get
        {
            var box = shape.TightBounds;
            if (layer == GlyphLayer.Outline)
            {
                box.Inflate(look.Outline * size, look.Outline * size);
                box.Bottom += look.Drop * size;
            }
            return new SKRectI((int)MathF.Floor(box.Left) - 1, (int)MathF.Floor(box.Top) - 1, (int)MathF.Ceiling(box.Right) + 1, (int)MathF.Ceiling(box.Bottom) + 1);
        }
    }

    public void Paint(SKCanvas canvas)
    {
        if (layer == GlyphLayer.Outline)
            PaintOutline(canvas);
        else if (layer == GlyphLayer.Front && look.Lip > 0)
            PaintAboveLip(canvas);
        else
            Fill(canvas, SKBlendMode.SrcOver);
    }

    /// <summary>Hollow but for a pixel under the letter's edge: a text that fades out must not show its outline through.</summary>
    private void PaintOutline(SKCanvas canvas)
    {
        Stroke(canvas, 2 * look.Outline * size, SKBlendMode.SrcOver);
        Fill(canvas, SKBlendMode.SrcOver);
        if (look.Drop > 0)
        {
            canvas.Save();
            canvas.Translate(0, look.Drop * size);
            Stroke(canvas, 2 * look.Outline * size, SKBlendMode.SrcOver);
            Fill(canvas, SKBlendMode.SrcOver);
            canvas.Restore();
        }
        Fill(canvas, SKBlendMode.DstOut);
        Stroke(canvas, 2, SKBlendMode.SrcOver);
    }

    private void PaintAboveLip(SKCanvas canvas)
    {
        canvas.Translate(look.Lip * size * -0.25f, look.Lip * size * -0.5f);
        Fill(canvas, SKBlendMode.SrcOver);
        Stroke(canvas, look.Lip * size, SKBlendMode.DstOut);
    }

    private void Fill(SKCanvas canvas, SKBlendMode mode)
    {
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true, BlendMode = mode };
        canvas.DrawPath(shape, paint);
    }

    private void Stroke(SKCanvas canvas, float width, SKBlendMode mode)
    {
        using var paint = new SKPaint
        {
            Color = SKColors.White, IsAntialias = true, BlendMode = mode,
            Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
        };
        canvas.DrawPath(shape, paint);
    }
}

/// <summary>Letters are put together from pictures that are coloured apart, back to front.</summary>
internal enum GlyphLayer
{
    Outline,
    Lip,
    Front,
}
