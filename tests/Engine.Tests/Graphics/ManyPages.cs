/*
 * Draws one crowded scene once for each name in Ways and saves each result as a picture named
 * after its way, so that a test can compare them. The ways differ in how the printer chooses
 * textures, whether unseen quads are left out first, and whether the result goes through a canvas.
 * Page makes the textures, Fill puts the same quads into a fresh list each time, and Draw prints
 * them.
 */
using System.Numerics;

namespace Engine.Tests.Graphics;

/// <summary>Pictures from more textures than are bound at a time, some large and solid, some faint, round or turned, drawn in every way there is.</summary>
internal static class ManyPages
{
    /// <summary>
    /// These names are also the file names, and Draw compares against them as text, so a changed
    /// name must change there too.
    /// </summary>
    public static readonly string[] Ways = ["by-name", "as-in-the-game", "seen-only", "on-canvas"];

    private const int Side = 64;

    private static readonly Bounds View = new(0, 0, 540, 960);

    public static void Draw(string folder)
    {
        using var world = new World(new WorldOptions { Scripted = true });
        using var window = new Window("Test", 540, 960);
        window.Show(world);
        var pages = Enumerable.Range(0, 24).Select(Page).ToList();
        foreach (var way in Ways)
        {
            var list = new DrawList();
            // An empty picture comes first, as before anything is loaded.
            list.LeaveOutUnseen(View, View.Size);
            Fill(list, pages);
            if (way is "seen-only" or "on-canvas")
                list.LeaveOutUnseen(View, View.Size);
            using var printer = new QuadPrinter(way == "by-name" ? TextureChoice.ByName : TextureChoice.Best());
            if (way == "on-canvas")
                PrintOnCanvas(printer, list);
            else
                printer.Print(list, View);
            window.SavePicture(Path.Combine(folder, $"{way}.png"));
            window.Swap();
        }
    }

    private static void PrintOnCanvas(QuadPrinter printer, DrawList list)
    {
        using var canvas = new FlatCanvas();
        canvas.Begin(View.Size);
        // The negative height turns the view upside down for the canvas: it starts at View.Top and
        // runs back.
        printer.Print(list, new Bounds(0, View.Top, View.Width, -View.Height), canvas);
        canvas.Show(View.Size);
    }

    private static void Fill(DrawList list, List<Texture> pages)
    {
        // All but the last of these lie hidden.
        foreach (var page in pages)
            list.Add(page, new(0, 0, 20, 20), View, Matrix3x2.Identity, Color.White);
        for (var i = 0; i < 200; i++)
        {
            // Every third quad stays upright, so both straight and turned quads occur.
            var turn = i % 3 == 0 ? 0 : i * 0.7f;
            var place = Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(i * 67 % 540, i * 131 % 960);
            // Widths run from 80 to 260 and alpha from 0 to 1 in quarters, so every fifth quad,
            // beginning with the first, is wholly transparent.
            list.Add(pages[i % pages.Count], new(0, 0, Side, Side), new Bounds(-40, -40, 80 + i % 7 * 30, 80), place, Color.White.WithAlpha(i % 5 / 4f));
        }
        // This region lies inside the page's solid corner of 24 by 24, which makes a large quad
        // without a clear pixel.
        list.Add(pages[3], new(2, 2, 10, 10), new Bounds(100, 100, 300, 300), Matrix3x2.Identity, Color.White);
        list.AddStrip(Edge(450), Edge(900));

        static StripEdge Edge(float x) => new(new Vector2(x, 960), new Vector2(x, 0), 0, Color.Black.WithAlpha(0.5f));
    }

    /// <summary>Solid in the upper left, round and soft elsewhere, with nothing at the rim.</summary>
    private static Texture Page(int number)
    {
        var pixels = new Pixels(Side, Side);
        for (var i = 0; i < Side * Side; i++)
        {
            var (x, y) = (i % Side, i / Side);
            // Outside the solid corner, alpha is 1 up to 4 pixels from the centre and reaches 0 at
            // 24 pixels.
            var alpha = x < 24 && y < 24 ? 1 : Math.Clamp(1.2f - new Vector2(x - 32, y - 32).Length() / 20, 0, 1);
            // Colours are multiplied by alpha. Where alpha is 1, page 1 gets the bytes 53, 84 and
            // 115.
            for (var part = 0; part < 3; part++)
                pixels.Data[i * 4 + part] = (byte)(alpha * (number * (53 + part * 31) % 256));
            pixels.Data[i * 4 + 3] = (byte)(alpha * 255);
        }
        return new Texture(pixels) { Cover = new Cover(pixels) };
    }
}
