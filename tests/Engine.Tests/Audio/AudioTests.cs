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
