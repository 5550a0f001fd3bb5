namespace Engine.Tests;

public sealed class AudioTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("audio").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_sound_goes_on_while_the_game_stands_still()
    {
        using var world = new World();
        world.Audio.Mixer.Play(Tone.Clip(400), loop: true);
        world.Clock.Scale = 0;

        Assert.Equal(0.3, Tone.Level(Record(world, 60), 400), 0.02);
    }

    [Fact]
    public void Of_several_tunes_the_latest_asked_for_comes_first()
    {
        using var world = new World(new WorldOptions { Scripted = true, Content = typeof(AudioTests).Assembly });
        using var recording = world.Audio.Record(Path.Combine(_folder, "mix.wav"));
        string[] names = ["hum", "buzz", "drone"];
        Assert.All(names, name => Assert.True(world.Audio.Load(name).IsCompletedSuccessfully));

        var order = new List<string>();
        for (var frame = 0; frame < 10; frame++)
        {
            world.Frame();
            order.AddRange(names.Where(name => world.Audio[name].IsLoaded).Except(order).ToList());
        }
        Assert.Equal(["hum", "drone", "buzz"], order);
    }

    [Fact]
    public void Of_the_sounds_that_any_version_has_kept_only_tunes_of_this_one_stay_and_those_of_the_player()
    {
        var cache = new DataFolder(_folder).Cache;
        var kept = Path.Combine(cache, CacheFolder.Sounds);
        var sound = WaveFile.BytesOf(new Samples(new short[100], 1));
        foreach (var name in new[] { "Tap-1", "buzz", "march" })
            new CacheFolder(kept, reserve: 0).Write(name, [], sound);
        File.WriteAllBytes(Path.Combine(kept, "birthday.wav"), sound);
        using var world = new World(new WorldOptions { Scripted = true, Content = typeof(AudioTests).Assembly, DataFolder = _folder, CacheFolder = cache });
        world.Audio.Load("hum").Forget();

        Record(world, 3);

        Assert.Equal(["birthday.wav", "buzz", "hum"], Directory.GetFiles(kept).Select(Path.GetFileName).Order());
    }

    private float[] Record(World world, int frames)
    {
        var path = Path.Combine(_folder, "mix.wav");
        using (world.Audio.Record(path))
        {
            for (var i = 0; i < frames; i++)
                world.Frame();
        }
        return [.. WaveFile.Read(path).Data.Select(s => s / 32768f)];
    }
}
