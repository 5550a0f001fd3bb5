using System.Reflection;
using Zorvel.Config;
using Zorvel.Content.Sounds;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Playtest.Sounds;

namespace Zorvel.Content.Tests.Sounds;

public class SoundTests
{
    private const string Music = "Music/";

    private static readonly Assembly Content = typeof(SoundGroups).Assembly;
    private static readonly StoredSounds Effects = new(Path.Combine(AppContext.BaseDirectory, StoredSounds.FileName));

    /// <summary>Names a text with a fault in it, and a sound that is silent, clips, or clicks at its end or seam.</summary>
    [Fact]
    public void All_effects_render_clean()
    {
        var faults = Effects.Names.AsParallel().Select(static name => (name, fault: Fault(Effects.Load(name)))).Where(static f => f.fault != null);

        Assert.Empty(faults);
    }

    /// <summary>Two takes are alike if one, shifted by up to two milliseconds, covers the other.</summary>
    [Theory]
    [InlineData("MachineGunOneShot")]
    [InlineData("Shotgun")]
    [InlineData("CreaturesZombieAttack")]
    [InlineData("CreaturesDeath")]
    public void A_hundred_in_a_row_do_not_sound_like_one(string name)
    {
        var takes = Effects.Load(name).Select(Data).ToList();

        Assert.True(takes.Count >= 8);
        foreach (var (i, take) in takes.Index())
            Assert.All(takes.Skip(i + 1), other => Assert.InRange(Likeness(take, other), 0, 0.9));
    }

    /// <summary>The measure is the hero's shot, which comes once a second. Each world has creatures of its own.</summary>
    [Theory]
    [InlineData("CreaturesAttack")]
    [InlineData("CreaturesZombieAttack")]
    [InlineData("CreaturesSpiderAttack")]
    [InlineData("CreaturesBirdAttack")]
    [InlineData("CreaturesPrimalAttack")]
    [InlineData("CreaturesAlienAttackClose")]
    public void A_crowd_that_bites_without_a_pause_leaves_the_hero_to_be_heard(string bite)
    {
        using var world = new World(new WorldOptions { Scripted = true, Content = Content });
        var (rules, clip) = (RowOf(bite).Extra, new SoundClip(bite, Effects.Load(bite)));
        var bitesASecond = rules.MaxCount / (clip.Length + rules.DelayAfter);

        Assert.InRange(bitesASecond * LoudnessOf(bite) / LoudnessOf("Shotgun"), 0.1, 0.6);

        SoundData RowOf(string name) => ConfigAssets.Of(world).Sounds.Single(sound => sound.Type == name);

        double LoudnessOf(string name) => Math.Pow(RowOf(name).Volume, 2) * EnergyOf(name);
    }

    /// <summary>A boss strikes every fourth second or so. If much sounds before and after his blow, the fight is one wall of sound.</summary>
    [Fact]
    public void Blows_of_bosses_are_short_enough_to_leave_the_hero_to_be_heard()
    {
        const double blowsASecond = 0.25, most = 2;
        using var world = new World(new WorldOptions { Scripted = true, Content = Content });
        var hero = EnergyOf("Shotgun");
        var blows = ConfigAssets.Of(world).Bosses.SelectMany(static boss => boss.Attacks)
            .Select(static attack => attack.SoundType).Where(static sound => sound != SoundType.None).Distinct();

        Assert.DoesNotContain(blows, blow => blowsASecond * EnergyOf($"{blow}") > most * hero);
    }

    [Fact]
    public void All_tunes_can_be_played()
    {
        var names = Tunes.Where(static name => name != "band").ToList();

        Assert.NotEmpty(names);
        Assert.All(names, name => _ = new Tune(name + TuneLibrary.Extension, file => Read(Music + file)!));
    }

    /// <summary>A theme that stays at one loudness for more than a minute tires. Ambiences may.</summary>
    [Fact]
    public void Themes_rise_and_fall_and_are_equally_loud()
    {
        var library = new TuneLibrary(static file => Read(Music + file), PlayedGame.Cache);
        var themes = Tunes.Where(static name => name.StartsWith("Music") || name.StartsWith("BossFight") || name == "MainMenu");

        Assert.All(themes, name =>
        {
            var loudness = new LoudnessCurve(library.Load(name));
            Assert.InRange(loudness.Range, 4, 8);
            Assert.InRange(loudness.Whole, -18.5, -17.5);
        });
    }

    private static double EnergyOf(string name) => Effects.Load(name).Average(static take => Signal.Energy(Signal.ChannelOf(take, 0)));

    private static string? Fault(IReadOnlyList<Samples> takes)
    {
        foreach (var data in takes.Select(Data))
        {
            var peak = data.Max(s => Math.Abs((int)s));
            var steepest = data.Zip(data.Skip(1)).Max(pair => Math.Abs(pair.First - pair.Second));
            if (peak is < 1000 or > 30000)
                return $"its peak is {peak}";
            if (Math.Abs(data[^1] - data[0]) > steepest)
                return "its end does not meet its beginning";
        }
        return null;
    }

    private static double Likeness(short[] one, short[] other) =>
        Enumerable.Range(-22, 45).Max(step => Math.Abs(Product(one, other, 4 * step))) / Math.Sqrt(Product(one, one, 0) * Product(other, other, 0));

    private static double Product(short[] one, short[] other, int shift)
    {
        var sum = 0.0;
        for (var i = Math.Max(0, -shift); i < one.Length && i + shift < other.Length; i++)
            sum += (double)one[i] * other[i + shift];
        return sum;
    }

    private static IEnumerable<string> Tunes =>
        from resource in Content.GetManifestResourceNames()
        where resource.StartsWith(Music)
        select resource[Music.Length..^TuneLibrary.Extension.Length];

    private static short[] Data(Samples take) => take.Read(0, new short[take.Length]).ToArray();

    private static string? Read(string resource)
    {
        using var stream = Content.GetManifestResourceStream(resource);
        return stream == null ? null : new StreamReader(stream).ReadToEnd();
    }
}
