namespace Engine.Tests;

public sealed class AudioTests : IDisposable
{
    private const string Beep = "layer tone\npitch 400\nloud 1, 0 in 0.3\n";

    private readonly string _folder = Directory.CreateTempSubdirectory("audio").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_player_changes_its_clip_at_once_and_ends_with_it()
    {
        using var world = new World();
        var player = new AudioPlayer { Clip = Tone.Clip(400, seconds: 1) };
        world.Scenes.Put(new Node { player });

        player.Play();
        Run(world, 30);
        (player.Clip, player.Volume) = (Tone.Clip(900, 0.2f, seconds: 0.5f), 0.5f);
        player.Play();
        var mix = Record(world, 25);

        Assert.Equal(0.1, Tone.Level(mix, 900), 0.01);
        Assert.InRange(Tone.Level(mix, 400), 0, 0.01);
        Assert.True(player.IsPlaying);
        Run(world, 10);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void A_sound_goes_on_while_the_game_stands_still_and_ends_with_its_object()
    {
        using var world = new World();
        var player = new AudioPlayer { Clip = Tone.Clip(400), Loop = true };
        world.Scenes.Put(new Node { player });
        player.Play();
        world.Clock.Scale = 0;
        Assert.Equal(0.3, Tone.Level(Record(world, 60), 400), 0.02);

        player.Node.Destroy();
        Run(world, 5);
        Assert.Equal(0, world.Audio.Mixer.VoiceCount);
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

    private static void Run(World world, int frames)
    {
        for (var i = 0; i < frames; i++)
            world.Frame();
    }

    private float[] Record(World world, int frames)
    {
        var path = Path.Combine(_folder, "mix.wav");
        using (world.Audio.Record(path))
            Run(world, frames);
        return [.. WaveFile.Read(path).Data.Select(s => s / 32768f)];
    }
}
