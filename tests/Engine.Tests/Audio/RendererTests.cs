using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Engine.Baking;

namespace Engine.Tests;

/// <summary>The texts together use every wave, noise and effect; a changed hash means that all sounds of the game changed.</summary>
public class RendererTests
{
    private const string Drum = """
        versions 2
        vary pitch 1 level 1 speed 5
        loudness -16
        room 0.1 0.3

        layer skin
        wave sine
        pitch 500, 180 in 0.08 bend 3
        loud 1, 0 in 0.2
        drive 3

        layer rattle
        start 0.02
        repeat 3 0.03 0.9
        steps 0 4
        wave bell 1 1.48 2.4
        pitch C5
        vary pitch 3 level 3 start 0.004
        loud 1, hold 0.01, 0 in 0.03
        level -8

        layer air
        wave pink
        bandpass 2500, 900 in 0.1 ring 2
        loud 1, 0 in 0.1
        """;

    private const string Growl = """
        loop 0.5
        seed 3
        thin 150

        layer throat
        wave saw
        pitch 110
        jitter pitch 2 at 6
        dull 1500
        vowel oh, ah in 0.3 size 1.2
        wobble loud 0.5 at 30

        layer wheel
        wave square
        pitch 300
        width 0.3, 0.6 in 0.4
        lowpass 1200 ring 3
        wobble filter 5 at 4
        level -10

        layer sparks
        wave crackle
        pitch 60
        jitter loud 0.8 at 9

        layer steps
        repeat 3 0.2
        wave grit
        pitch 4000, 500 in 0.1
        loud 1, 0 in 0.15
        echo 0.05 0.4
        """;

    private const string Band = """
        instrument banjo
          osc string pluck=.11 tilt=.75 ring=.4 damp=.012
          osc noise level=.25 decay=.012
          filter low hz=2200 q=.8 key=.3 touch=.5 sweep=.9 fall=.05
          mix gain=-10 pan=-.3 room=.1 echo=.3 time=.1
          play low=B3 gate=1.2 strum=.006 human=.006
        instrument drum                 # a struck barrel
          osc modes at=1,1.6,2.1 amp=1,.6,.4 ring=.2,.15,.1
          osc pulse width=.3 level=.2
          osc wave parts=1,0,.3 level=.2
          fm ratio=2 index=1
          double cents=6 width=.5
          drive amount=1.5
          play note=A2
        """;

    private const string Bar = """
        include band.tune
        tempo 120
        swing .62 1/8
        level -20

        pattern hook 1/8
          banjo | r! t+f 3? - B4>C5 . s,f 2^ |
        pattern beat 1/4
          drum | X x . o |

        section A
          chords G,D7/A
          hook gain=.6,1 up=2
          beat
        song A | A
        """;

    [Theory]
    [InlineData(Drum, 1, "4193fb590d9bd3dc")]
    [InlineData(Drum, 2, "1f66438763f8760f")]
    [InlineData(Growl, 1, "0496fb4968a6f3b1")]
    public void A_recipe_always_gives_the_same_samples(string recipe, int version, string hash) =>
        Assert.Equal(hash, Hash(new Recipe("test", recipe).Render(version)));

    [Fact]
    public void A_tune_always_gives_the_same_samples()
    {
        var samples = new Tune("bar.tune", file => file == "band.tune" ? Band : Bar).Render();

        Assert.Equal("e88930dbb896948e", Hash(samples));
        Assert.Equal((2, 2 * Samples.Rate), (samples.Channels, samples.LoopStart));
    }

    [Fact]
    public void A_tune_that_stays_on_the_disk_sounds_and_goes_round_like_one_in_memory()
    {
        var folder = Directory.CreateTempSubdirectory("tune-").FullName;
        var inMemory = Play(cacheFolder: "");
        Assert.NotEqual(0, inMemory.Max());
        Assert.Equal(inMemory, Play(folder));
        Assert.Equal(inMemory, Play(folder));

        File.AppendAllText(Assert.Single(Directory.GetFiles(folder)), "damaged");
        Assert.Equal(inMemory, Play(folder));
        Directory.Delete(folder, recursive: true);

        static float[] Play(string cacheFolder)
        {
            var tune = new TuneLibrary(static file => file switch { "band.tune" => Band, "bar.tune" => Bar, _ => null }, cacheFolder).Load("bar");
            var mixer = new Mixer([new("All")], new Randomness(1));
            Assert.Equal(cacheFolder == "", tune.Data.Length > 0);
            mixer.Play(new SoundClip("bar", tune), loop: true);
            var mix = new float[2 * Mixer.Block * (2 * tune.Length / Mixer.Block)];
            mixer.Mix(mix);
            // Windows lets nobody damage a file that is open.
            (tune as StoredSamples)?.File.Dispose();
            return mix;
        }
    }

    [Theory]
    [InlineData("wave sine\nloud 1, 0 in 0.1", "Beep.txt:1: \"wave\" means nothing here")]
    [InlineData("layer a\nwave sine\n\nlaud 1", "Beep.txt:4: \"laud\" means nothing here")]
    [InlineData("layer a\nwave sinus\nloud 1, 0 in 0.1", "Beep.txt: no wave is called \"sinus\"")]
    [InlineData("layer a\nloud 1, 0 for 0.1", "Beep.txt: \"0 for 0.1\" should be VALUE in SECONDS")]
    public void A_fault_in_a_recipe_is_named(string recipe, string fault) =>
        Assert.Equal(fault, Assert.Throws<FormatException>(() => new Recipe("Beep.txt", recipe).Render(1)).Message);

    [Fact]
    public void A_fault_in_a_tune_is_named_with_its_file_and_line()
    {
        const string tune = "include band.tune\npattern a 1/4\n  drum | x . x |\n";

        var fault = Assert.Throws<FormatException>(() => new Tune("a.tune", file => file == "band.tune" ? Band : tune));

        Assert.StartsWith("a.tune:3: 3 steps in a bar", fault.Message);
    }

    private static string Hash(Samples samples) =>
        Convert.ToHexStringLower(SHA256.HashData(MemoryMarshal.AsBytes(samples.Data.AsSpan())))[..16];
}
