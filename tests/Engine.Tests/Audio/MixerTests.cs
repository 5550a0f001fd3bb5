namespace Engine.Tests;

public class MixerTests
{
    private readonly Mixer _mixer = new(
    [
        new("All"),
        new("All/Game", Lowpass: "Dullness"),
        new("All/Game/Steps", Volume: "Steps"),
        new("All/Game/Guns", Volume: "Guns"),
        new("All/Clean", Volume: "Clean"),
    ], new Randomness(1));

    [Fact]
    public void A_lowpass_dulls_its_groups_and_no_others()
    {
        Play("All/Game/Steps", 500);
        Play("All/Game/Steps", 5000);
        Play("All/Game/Guns", 900);
        Play("All/Clean", 6000);
        Assert.All([500, 5000, 900, 6000], hertz => Assert.Equal(0.1, Tone.Level(Mix(1), hertz), 0.003));

        (_mixer["Dullness"], _mixer["Guns"], _mixer["Steps"]) = (2000, -80, -6);
        Mix(0.5f);
        var mix = Mix(1);

        Assert.Equal(0.05, Tone.Level(mix, 500), 0.003);
        Assert.InRange(Tone.Level(mix, 5000), 0, 0.002);
        Assert.InRange(Tone.Level(mix, 900), 0, 0.0001);
        Assert.Equal(0.1, Tone.Level(mix, 6000), 0.003);

        _mixer["Dullness"] = 0;
        Mix(0.5f);
        Assert.InRange(Tone.Level(Mix(1), 500), 0, 0.0001);
    }

    [Fact]
    public void An_endless_sound_begins_as_soon_as_it_is_there()
    {
        var late = new SoundClip("Late");
        _mixer.Play(late, loop: true);
        var missed = _mixer.Play(late);
        Assert.Equal(0, Peak(Mix(0.5f)));
        Assert.True(missed.IsOver);

        late.Versions = Tone.Clip(400, 0.2f).Versions;

        Assert.Equal(0.2, Tone.Level(Mix(1), 400), 0.01);
    }

    [Fact]
    public void Many_loud_sounds_never_clip()
    {
        for (var i = 0; i < 60; i++)
            _mixer.Play(Tone.Clip(100 + 37 * i, 0.9f), delay: i % 7 * 0.1f);

        var mix = Mix(2);

        Assert.InRange(Peak(mix), 0.5f, 0.901f);
    }

    [Fact]
    public void A_hundred_equal_sounds_are_a_crowd_and_no_wall()
    {
        var shot = Tone.Clip(400, 0.1f, seconds: 0.3f);
        _mixer.Play(shot);
        var one = Peak(Mix(0.5f));

        for (var i = 0; i < 100; i++)
            _mixer.Play(shot);
        var hundred = Peak(Mix(0.5f));

        Assert.InRange(hundred, one, 3.4f * one);
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(-1, 1.414, 0)]
    [InlineData(0.5, 0.541, 1.307)]
    public void A_sound_from_a_side_is_as_loud_as_one_from_the_middle(float side, double left, double right)
    {
        _mixer.Play(Tone.Clip(400, 0.1f), loop: true, side: side);
        Mix(0.1f);
        var mix = Mix(1);

        Assert.Equal(left, 10 * Tone.Level(mix, 400), 0.002);
        Assert.Equal(right, 10 * Tone.Level(mix.AsSpan(1), 400), 0.002);
    }

    /// <summary>A jump between two samples is heard as a click; the steepest slope of the sine itself is 0.0057.</summary>
    [Fact]
    public void Nothing_clicks()
    {
        var loop = new SoundClip("Hum", new Samples([.. Tone.Clip(100, 0.4f).Versions[0].Data.Skip(110)], 1));
        var voice = _mixer.Play(loop, loop: true);
        var mix = new List<float>(Mix(0.1f));
        Action[] changes =
        [
            () => voice.Volume = 0.2f, () => voice.Volume = 1, () => voice.IsPaused = true, () => voice.IsPaused = false,
            () => voice.Side = -0.5f, () => voice.Side = 0,
            () => _mixer.Groups[0].Volume = -80, () => _mixer.Groups[0].Volume = 0, voice.Stop,
        ];
        foreach (var change in changes)
        {
            change();
            mix.AddRange(Mix(0.1f));
        }

        for (var i = 2; i < mix.Count; i++)
            Assert.InRange(Math.Abs(mix[i] - mix[i - 2]), 0, 0.01f);
        Assert.Equal(0, _mixer.VoiceCount);
    }

    [Fact]
    public void A_pause_loses_nothing_and_a_delay_is_kept()
    {
        var voice = _mixer.Play(Tone.Clip(400, seconds: 0.5f), delay: 0.2f);
        Assert.Equal(0, Peak(Mix(0.15f)));
        voice.IsPaused = true;
        Assert.Equal(0, Peak(Mix(1)));
        voice.IsPaused = false;
        Assert.NotEqual(0, Peak(Mix(0.3f)));
        voice.IsPaused = true;
        Mix(1);
        Assert.False(voice.IsOver);
        voice.IsPaused = false;
        Mix(0.2f);
        Assert.False(voice.IsOver);
        Mix(0.1f);
        Assert.True(voice.IsOver);
    }

    [Fact]
    public void A_steady_mix_allocates_nothing()
    {
        for (var i = 0; i < 40; i++)
            _mixer.Play(Tone.Clip(300 + i, 0.01f), loop: true);
        var buffer = new float[2 * Mixer.Frame];
        _mixer.Mix(buffer);

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 100; i++)
                _mixer.Mix(buffer);
        }));
    }

    private void Play(string group, int hertz) => _mixer.Play(Tone.Clip(hertz, 0.1f), _mixer.Group(group), loop: true);

    private float[] Mix(float seconds)
    {
        var stereo = new float[(int)MathF.Round(seconds * 60) * 2 * Mixer.Frame];
        _mixer.Mix(stereo);
        return stereo;
    }

    private static float Peak(float[] stereo) => stereo.Max(MathF.Abs);
}
