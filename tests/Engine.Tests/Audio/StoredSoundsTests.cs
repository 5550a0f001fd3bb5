using Engine.Baking;

namespace Engine.Tests.Audio;

public sealed class StoredSoundsTests : IDisposable
{
    private const string Beep = "versions 2\nvary pitch 1\nlayer tone\npitch 400\nloud 1, 0 in 0.3\n";

    private readonly string _folder = Directory.CreateTempSubdirectory("sounds-").FullName;

    private string Kept => Path.Combine(_folder, "kept");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_game_plays_the_takes_that_the_build_has_rendered_and_leaves_long_ones_on_the_disk()
    {
        using var sounds = Store(("Beep", Beep), ("Beep-Long", Beep.Replace("0.3", "1.5")));

        Assert.Equal(["Beep", "Beep-Long"], sounds.Names);
        foreach (var (name, recipe, isInMemory) in new[] { ("Beep", Beep, true), ("Beep-Long", Beep.Replace("0.3", "1.5"), false) })
        {
            var takes = sounds.Load(name);
            Assert.Equal(2, takes.Count);
            Assert.All(takes, take => Assert.Equal(isInMemory, take.Data.Length > 0));
            Assert.Equal(new[] { 1, 2 }.Select(take => new Recipe(name, recipe).Render(take).Data), takes.Select(Data));
        }
        Assert.Throws<FileNotFoundException>(() => sounds.Load("Bop"));
    }

    [Fact]
    public void A_take_is_rendered_again_when_its_recipe_has_changed_or_it_is_damaged()
    {
        var first = FirstTake(Beep);
        var old = new DateTime(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        var files = Directory.GetFiles(Kept).Order().ToList();
        File.WriteAllText(files[0], "damaged");
        files.ForEach(file => File.SetLastWriteTimeUtc(file, old));

        Assert.Equal(first, FirstTake(Beep));
        Assert.Equal([false, true], files.Select(file => File.GetLastWriteTimeUtc(file) == old));
        Assert.NotEqual(first, FirstTake(Beep.Replace("400", "500")));
    }

    [Fact]
    public void Of_an_archive_that_was_cut_short_the_rest_can_be_played()
    {
        Store(("Beep", Beep), ("Later", Beep)).Dispose();
        var archive = Path.Combine(_folder, StoredSounds.FileName);
        File.WriteAllBytes(archive, File.ReadAllBytes(archive)[..^(int)(new FileInfo(archive).Length / 3)]);

        using var rest = new StoredSounds(archive);
        Assert.Equal(2, rest.Load("Beep").Count);
    }

    private short[] FirstTake(string recipe)
    {
        using var sounds = Store(("Beep", recipe));
        return Data(sounds.Load("Beep")[0]);
    }

    private StoredSounds Store(params (string Name, string Recipe)[] sounds)
    {
        var archive = Path.Combine(_folder, StoredSounds.FileName);
        var store = new SoundStore(Kept);
        SoundStore.Write(archive, sounds.SelectMany(sound =>
        {
            var file = Path.Combine(_folder, $"{sound.Name}.txt");
            File.WriteAllText(file, sound.Recipe);
            return store.Render(file);
        }));
        return new StoredSounds(archive);
    }

    private static short[] Data(Samples take) => take.Read(0, new short[take.Length]).ToArray();
}
