/*
 * Turns drawings into filled texture pages. Paint measures all sprites and lets a PagePacker for
 * each page find their places, then paints the drawings in parallel, each into its own areas. A
 * drawing's pixels come from the cache if it has them, otherwise from the recorded pictures, and
 * are then handed to the cache. The open function and the cache are used from several threads at
 * once.
 */
using System.Collections.Concurrent;
using System.Drawing;
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Paints drawings onto texture pages: first each sprite gets its place, then all are painted side by side.</summary>
internal sealed class SheetPainter(Func<string, Stream> open, SpriteCache? cache)
{
    private const int PageWidth = 2047;

    /// <summary>A software driver clears a new texture in one go, so a higher one would halt the game.</summary>
    private const int PageHeight = 1023;

    /// <summary>Room around each sprite, filled with its own edge.</summary>
    private const int Rim = 2;

    public PaintedSheet Paint(IReadOnlyList<Drawing> drawings, float scale)
    {
        var places = PlaceAll(drawings, scale, out var pages);
        // Keyed by the sprite object, so a drawing listed twice would throw here.
        var areas = places.ToDictionary(place => place.Sprite, place => Area(place, pages));
        // Large drawings start first, so that none is left running alone at the end. NoBuffering
        // hands them out one by one and so keeps this order.
        var largestFirst = drawings.OrderByDescending(drawing => drawing.Sprites.Sum(sprite => sprite.Size.X * sprite.Size.Y));
        Parallel.ForEach(Partitioner.Create(largestFirst, EnumerablePartitionerOptions.NoBuffering),
            drawing => Paint(drawing, scale, [.. drawing.Sprites.Select(sprite => areas[sprite])]));
        // Comes after the painting because the covers are made from finished pages.
        Parallel.ForEach(pages, static page => page.Cover = new Cover(page));
        return new PaintedSheet(pages, places);
    }

    /// <summary>Paints the last sprite of a drawing, which shows all of it.</summary>
    public void PaintWhole(Drawing drawing, PixelArea target) => Paint(drawing, $"{drawing.Name}-whole", target.Width, [target]);

    private static List<SpritePlace> PlaceAll(IReadOnlyList<Drawing> drawings, float scale, out Pixels[] pages)
    {
        var boxes = drawings
            .SelectMany(drawing => drawing.Sprites.Select(sprite => (Sprite: sprite, Size: PixelSize(sprite, scale * drawing.Detail))))
            .OrderByDescending(box => box.Size.Height).ToList();
        // Throws if there is no sprite at all. A page grows for a sprite that would not fit, so a
        // height of 1200 gives pages of 1204 rows.
        var width = Math.Max(PageWidth, boxes.Max(box => box.Size.Width) + 2 * Rim);
        var height = Math.Max(PageHeight, boxes[0].Size.Height + 2 * Rim);
        var packers = new List<PagePacker>();
        var places = boxes.ConvertAll(box =>
        {
            var (page, x, y) = PlaceOne(packers, width, height, box.Size);
            return new SpritePlace(box.Sprite, page, new RectangleF(x + Rim, y + Rim, box.Size.Width, box.Size.Height));
        });
        // Pages are cut to what is used and made odd: 640 becomes 641, while a full 2047 stays.
        pages = [.. packers.Select(packer => new Pixels(packer.UsedWidth | 1, packer.UsedHeight | 1))];
        return places;
    }

    private static (int Page, int X, int Y) PlaceOne(List<PagePacker> packers, int pageWidth, int pageHeight, Size box)
    {
        // Earlier pages are tried first, so small sprites fill what tall ones left. The loop ends
        // because an empty page is large enough for any box.
        for (var page = 0; ; page++)
        {
            if (page == packers.Count)
                packers.Add(new PagePacker(pageWidth, pageHeight));
            if (packers[page].Place(box.Width + 2 * Rim, box.Height + 2 * Rim) is var (x, y))
                return (page, x, y);
        }
    }

    /// <summary>
    /// The rims are filled here in either case, whether the pixels were read or painted; PaintWhole
    /// passes this by, as its target has no rim.
    /// </summary>
    private void Paint(Drawing drawing, float scale, IReadOnlyList<PixelArea> areas)
    {
        Paint(drawing, drawing.Name, scale, areas);
        foreach (var area in areas)
            area.RepeatEdges(Rim);
    }

    /// <summary>As many of the drawing's last sprites as there are areas.</summary>
    private void Paint(Drawing drawing, string keptAs, float scale, IReadOnlyList<PixelArea> areas)
    {
        // Without a cache the comparison is null == true, which is false, so the drawing is
        // painted.
        if (cache?.TryRead(drawing.Name, keptAs, scale, areas) == true)
            return;
        // Pictures and sprites share their order. With 5 sprites and one area, 4 are skipped and
        // picture 4 goes to area 0.
        var others = drawing.Sprites.Count - areas.Count;
        foreach (var (index, picture) in StoredDrawing.ReadPictures(open(drawing.Name)).Index().Skip(others))
            Paint(picture, drawing.Sprites[index].Size, areas[index - others]);
        cache?.Write(drawing.Name, keptAs, scale, areas);
    }

    private static void Paint(SKPicture picture, Vector2 size, PixelArea area) => area.Draw(canvas =>
    {
        canvas.Clear();
        // Areas are rounded up to whole pixels, so the scale is taken from the area itself and the
        // picture fills it to the edge.
        canvas.Scale(area.Width / size.X, area.Height / size.Y);
        canvas.DrawPicture(picture);
    });

    private static PixelArea Area(SpritePlace place, Pixels[] pages)
    {
        var region = Rectangle.Truncate(place.Region);
        return new PixelArea(pages[place.Page], region.X, region.Y, region.Width, region.Height);
    }

    /// <summary>
    /// Rounds up so that no part of a pixel is cut off: 25 units at a scale of 1.25 are 31.25 and
    /// become 32.
    /// </summary>
    private static Size PixelSize(Sprite sprite, float scale) =>
        new((int)MathF.Ceiling(sprite.Size.X * scale), (int)MathF.Ceiling(sprite.Size.Y * scale));
}

/// <summary>Texture pages in memory and where each sprite lies on them.</summary>
internal sealed record PaintedSheet(IReadOnlyList<Pixels> Pages, IReadOnlyList<SpritePlace> Places)
{
    /// <summary>What a game without a window gets.</summary>
    public static readonly PaintedSheet Unseen = new([], []);
}

/// <summary>
/// The region is in pixels of that page and leaves out the rim around the sprite.
/// </summary>
internal readonly record struct SpritePlace(Sprite Sprite, int Page, RectangleF Region);
