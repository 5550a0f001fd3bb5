using System.Numerics;

namespace Engine.Tests.Drawings;

public class DrawingTests
{
    private readonly DrawingLibrary _drawings = new World(new WorldOptions { Content = typeof(DrawingTests).Assembly }).Drawings;

    [Fact]
    public void A_figure_knows_its_parts_before_anything_is_painted()
    {
        var hero = _drawings["tower/hero"];

        Assert.Equal(new Vector2(96.2f, 195.9f), hero.Point("feet"));
        Assert.Equal(
            ["leg-back", "leg-front", "arm-back", "torso", "head", "mouth", "eyes", "gun", "arm-front"],
            hero.Parts.Select(part => part.Name));
        Assert.Null(hero["torso"].Parent);
        Assert.Same(hero["torso"], hero["head"].Parent);
        Assert.Same(hero["head"], hero["eyes"].Parent);
        Assert.Equal(new Vector2(84, 99.1f), hero["hero-head"].Pivot);

        // The hat brim lies over the eyes, so the head takes two sprites.
        Assert.Equal([4, 7], hero["head"].Sprites.Select(layer => layer.Order));
        Assert.All(hero["head"].Sprites, layer => Assert.Null(layer.Sprite.Texture));
    }

    [Fact]
    public void A_file_carries_other_states_foreign_parents_and_frame_borders()
    {
        Assert.Equal(["mouth-shut", "eyes-shut"], _drawings["props/narrator"].Parts.Where(part => part.IsHidden).Select(part => part.Name));
        Assert.Equal("nest-1-jaw", _drawings["worlds/city/nest-1-hurt-3"]["jaw"].ParentId);
        Assert.Equal(new Edges(60, 68, 60, 70), _drawings["ui/button-go"].Whole.Slice);
    }

    [Theory]
    [InlineData("tower/hero", 1)]
    [InlineData("tower/hero", 0.75f)]
    [InlineData("props/narrator", 1)]
    public void Parts_put_together_look_like_the_whole_drawing(string name, float scale)
    {
        var drawing = _drawings[name];
        var sheet = new SheetPainter(Open, null).Paint([drawing], scale);

        var whole = new PictureBoard(drawing, scale).Draw(sheet, [(drawing.Whole, drawing.Corner)]);
        var layers = drawing.Parts.Where(part => !part.IsHidden)
            .SelectMany(part => part.Sprites.Select(layer => (layer.Order, layer.Sprite, Corner: part.Pivot - layer.Sprite.Pivot)))
            .OrderBy(layer => layer.Order).Select(layer => (layer.Sprite, layer.Corner));
        var assembled = new PictureBoard(drawing, scale).Draw(sheet, layers);

        Assert.InRange(whole.InkPart, 0.2, 0.9);
        Assert.InRange(whole.DifferenceFrom(assembled), 0, scale == 1 ? 0.0005 : 0.02);
    }

    [Fact]
    public void Painted_sprites_are_read_back_even_after_a_damaged_file()
    {
        var folder = Directory.CreateTempSubdirectory("drawings").FullName;
        try
        {
            var drawing = _drawings["tower/hero"];
            var painted = new SheetPainter(Open, Cache(folder)).Paint([drawing], 0.5f);
            var file = Assert.Single(Directory.GetFiles(folder));
            var written = File.GetLastWriteTimeUtc(file);
            var readBack = new SheetPainter(Open, Cache(folder)).Paint([drawing], 0.5f);
            Assert.Equal(painted.Pages[0].Data, readBack.Pages[0].Data);
            Assert.Equal(written, File.GetLastWriteTimeUtc(file));

            var whole = File.ReadAllBytes(file);
            byte[][] damaged = [[], whole[..2000], .. Enumerable.Range(1, 8).Select(ninth => Flipped(whole, whole.Length * ninth / 9))];
            foreach (var bytes in damaged)
            {
                File.WriteAllBytes(file, bytes);
                var repaired = new SheetPainter(Open, Cache(folder)).Paint([drawing], 0.5f);
                Assert.Equal(painted.Pages[0].Data, repaired.Pages[0].Data);
                Assert.Equal(whole, File.ReadAllBytes(file));
            }
        }
        finally
        {
            Directory.Delete(folder, true);
        }

        static byte[] Flipped(byte[] bytes, int at) => [.. bytes[..at], (byte)(bytes[at] ^ 1), .. bytes[(at + 1)..]];
    }

    [Fact]
    public void Each_sprite_lies_in_a_rim_of_its_own_edge()
    {
        var sheet = new SheetPainter(Open, null).Paint([_drawings["tower/hero"], _drawings["ui/button-go"]], 0.6f);
        foreach (var place in sheet.Places)
        {
            var page = sheet.Pages[place.Page];
            var (left, top, right, bottom) = ((int)place.Region.Left, (int)place.Region.Top, (int)place.Region.Right - 1, (int)place.Region.Bottom - 1);
            for (var y = top - 2; y <= bottom + 2; y++)
            {
                for (var x = left - 2; x <= right + 2; x++)
                    Assert.Equal(Pixel(page, Math.Clamp(x, left, right), Math.Clamp(y, top, bottom)), Pixel(page, x, y));
            }
        }

        static int Pixel(Pixels page, int x, int y) => BitConverter.ToInt32(page.Data, (y * page.Width + x) * 4);
    }

    [Fact]
    public void A_load_takes_a_frame_and_what_another_set_holds_takes_none()
    {
        using var world = new World(new WorldOptions { Content = typeof(DrawingTests).Assembly, Scripted = true });
        var first = world.Drawings.Load("tower/hero");
        Assert.False(first.IsCompleted);
        world.Frame();
        Assert.True(first.IsCompletedSuccessfully);
        var second = world.Drawings.Load("tower/hero");
        Assert.True(second.IsCompletedSuccessfully);
        Assert.True(world.Drawings.Load("tower/nobody").IsFaulted);

        first.Result.Dispose();
        first.Result.Dispose();
        Assert.True(world.Drawings.Load("tower/hero").IsCompletedSuccessfully);
    }

    [Fact]
    public void Packed_rectangles_never_share_a_pixel()
    {
        var random = new Random(5);
        var packer = new PagePacker(200, 200);
        var taken = new bool[200, 200];
        while (random.Next(5, 40) is var width && random.Next(5, 40) is var height && packer.Place(width, height) is var (left, top))
        {
            for (var x = left; x < left + width; x++)
            {
                for (var y = top; y < top + height; y++)
                {
                    Assert.False(taken[x, y]);
                    taken[x, y] = true;
                }
            }
        }
        Assert.True(taken.Cast<bool>().Count(isTaken => isTaken) > 200 * 200 * 0.7);
    }

    private static SpriteCache Cache(string folder) => new(new CacheFolder(folder), static name => StoredDrawing.HashOf(Open(name)));

    private static Stream Open(string name) =>
        typeof(DrawingTests).Assembly.GetManifestResourceStream($"Drawings/{name}{StoredDrawing.Extension}")!;
}
