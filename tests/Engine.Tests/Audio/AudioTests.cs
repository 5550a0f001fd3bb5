namespace Engine.Tests;

public sealed class AudioTests : IDisposable
{
    private const string Beep = "layer tone\npitch 400\nloud 1, 0 in 0.3\n";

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
    public void Rendered_sounds_are_kept_until_their_text_changes()
    {
        var first = Load(Beep);
        var file = Assert.Single(Directory.GetFiles(_folder));
        var kept = Samples(Load(Beep));
        Assert.Equal(Samples(first), kept);

        File.WriteAllText(file, "damaged");
        Assert.Equal(kept, Samples(Load(Beep)));

        Assert.NotEqual(kept, Samples(Load(Beep.Replace("400", "500"))));
        Assert.Single(Directory.GetFiles(_folder));
    }

    private SoundClip Load(string text) => new SoundLibrary(file => file == "Beep.txt" ? text : null, _folder).Load("Beep");

    private static short[] Samples(SoundClip clip) => clip.Versions[0].Read(0, new short[clip.Versions[0].Length]).ToArray();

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
