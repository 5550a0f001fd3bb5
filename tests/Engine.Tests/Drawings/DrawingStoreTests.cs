using System.Numerics;
using Engine.Baking;

namespace Engine.Tests.Drawings;

public sealed class DrawingStoreTests : IDisposable
{
    private const string Hat = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20" data-brow="3 4">
          <g id="hat-brim" data-pivot="20 15"><rect x="0" y="12" width="40" height="6" fill="#00FF00"/></g>
          <g id="hat-crown" data-parent="hat-brim"><rect x="10" y="2" width="20" height="10" fill="#0000FF"/></g>
        </svg>
        """;

    private readonly string _folder = Directory.CreateTempSubdirectory("bake-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Only_what_comes_from_another_source_than_before_is_read_again()
    {
        string[] files = [Write("hat.svg", Hat), Write("hat-red.dye", "hat\n#00FF00 > #FF0000\n"), Write("other/hat.svg", Hat)];
        Assert.Empty(Store(files));
        var old = new DateTime(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        Assert.Equal(3, Stored().Count);
        Assert.All(Stored(), file => File.SetLastWriteTimeUtc(file, old));

        Write("hat.svg", Hat.Replace("width=\"20\"", "width=\"15\""));
        Assert.Empty(Store(files));

        Assert.Equal(["hat-red", "hat"], Stored().Where(file => File.GetLastWriteTimeUtc(file) != old).Select(Path.GetFileNameWithoutExtension));
        using var dyed = File.OpenRead(Path.Combine(_folder, "stored", "hat-red.drawing"));
        var crown = StoredDrawing.Read("hat-red", dyed)["crown"];
        Assert.Equal(("hat-red-crown", "hat-red-brim"), (crown.Id, crown.Parent!.Id));
        Assert.Equal(new Vector2(25, 12), crown.Outline.Aggregate(Vector2.Max));
    }

    [Theory]
    [InlineData("hat.svg", "<svg>\n<g>\n</svg>", "hat.svg(3,3): error BAKE01: ")]
    [InlineData("hat.svg", "<svg/>", "hat.svg(1,1): error BAKE01: The drawing hat has no viewBox.")]
    [InlineData("hat.svg", "<svg viewBox=\"0 0 9 9\">\n<path id=\"hat-brim\" d=\"M1 1 L5 O0\"/></svg>", "hat.svg(2,2): error BAKE01: path in hat-brim: ")]
    [InlineData("hat-red.dye", "nobody\n", "hat-red.dye(1,1): error BAKE01: ")]
    public void What_cannot_be_read_is_named(string file, string text, string flaw)
    {
        Assert.StartsWith(Path.Combine(_folder, flaw), Assert.Single(Store(Write(file, text))));
        Assert.Empty(Stored());
    }

    private List<string> Store(params string[] files) => FileBatch.Run(files, new DrawingStore(_folder, Path.Combine(_folder, "stored")).Store);

    private List<string> Stored() =>
        [.. Directory.CreateDirectory(Path.Combine(_folder, "stored")).EnumerateFiles("*", SearchOption.AllDirectories).Select(static file => file.FullName).Order(StringComparer.Ordinal)];

    private string Write(string name, string text)
    {
        var path = Path.Combine(_folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        return path;
    }
}
