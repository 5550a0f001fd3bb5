using System.Globalization;

namespace Zorvel.Playtest.Sounds;

/// <summary>What a recorded mix measures. Everything is in decibels below full scale, but the shares.</summary>
/// <param name="Peak">The highest sample.</param>
/// <param name="Loudness">Of the whole recording.</param>
/// <param name="Quietest">The quietest half second.</param>
/// <param name="Loudest">The loudest half second.</param>
/// <param name="Range">How far its soft and its loud parts lie from each other, in loudness units.</param>
/// <param name="Highs">The share of its energy above 2 kHz.</param>
/// <param name="Groups">The loudness of each group of the mixer that was heard.</param>
/// <param name="Shares">What part of the energy of all sounds that are not endless each had, the largest first.</param>
internal sealed record MixReport(
    double Peak, double Loudness, double Quietest, double Loudest, double Range, double Highs,
    IReadOnlyDictionary<string, double> Groups, IReadOnlyList<(string Sound, double Share)> Shares)
{
    private const double Silence = 1e-5;
    private const double HighsFrom = 2000;
    private const int ShownShares = 6;

    /// <summary>Plays on while the mix is written into a WAV file.</summary>
    public static MixReport Record(Audio audio, string file, float seconds, Action playFrame)
    {
        var meters = audio.Mixer.Groups.ToDictionary(static group => group, static _ => new List<double>());
        var singles = new HashSet<Voice>();
        using (audio.Record(file))
        {
            for (var frames = (int)MathF.Round(seconds / Clock.FrameLength); frames > 0; frames--)
            {
                playFrame();
                foreach (var (group, levels) in meters)
                    levels.Add(group.Level);
                singles.UnionWith(audio.Mixer.Voices.Where(static voice => !voice.Loop));
            }
        }
        return Measure(WaveFile.Read(file), meters, singles);
    }

    public override string ToString()
    {
        var groups = Groups.Select(static group => string.Create(CultureInfo.InvariantCulture, $"  {group.Key} {group.Value:0.0} dB"));
        return string.Create(CultureInfo.InvariantCulture,
            $"  peak {Peak:0.0} dB, loudness {Loudness:0.0} dB, half seconds from {Quietest:0.0} to {Loudest:0.0} dB, range {Range:0.0} LU, {Highs:0%} above 2 kHz\n")
            + string.Join('\n', groups) + "\n  of all single sounds: "
            + string.Join(", ", Shares.Take(ShownShares).Select(static share => string.Create(CultureInfo.InvariantCulture, $"{share.Sound} {share.Share:0%}")));
    }

    private static MixReport Measure(Samples samples, Dictionary<MixerGroup, List<double>> meters, IEnumerable<Voice> singles)
    {
        var mix = samples.Data.Select(static sample => sample / 32768.0).ToArray();
        var halfSeconds = mix.Chunk(Samples.Rate).Where(static part => part.Length == Samples.Rate).Select(Level).ToList();
        var highs = Enumerable.Range(0, samples.Channels).Sum(channel => Signal.Energy(Signal.Above(Signal.ChannelOf(samples, channel), HighsFrom)));
        return new MixReport(
            Decibels(mix.Max(Math.Abs)), Decibels(Level(mix)), Decibels(halfSeconds.Min()), Decibels(halfSeconds.Max()),
            new LoudnessCurve(samples).Range, highs / Math.Max(Signal.Energy(mix), Silence),
            meters.Where(static meter => Level(meter.Value) > Silence)
                .ToDictionary(static meter => meter.Key.Path.Split('/')[^1], static meter => Decibels(Level(meter.Value))),
            SharesOf(singles));
    }

    private static List<(string Sound, double Share)> SharesOf(IEnumerable<Voice> singles)
    {
        var sounds = singles.GroupBy(static voice => voice.Clip)
            .Select(static plays => (plays.Key.Name, Energy: EnergyOf(plays.Key) * plays.Sum(static voice => Math.Pow(voice.Volume, 2)))).ToList();
        var all = Math.Max(sounds.Sum(static sound => sound.Energy), Silence);
        return [.. sounds.Select(sound => (sound.Name, sound.Energy / all)).OrderByDescending(static sound => sound.Item2)];
    }

    private static double EnergyOf(SoundClip clip) =>
        clip.Versions.Select(static take => Signal.Energy(Signal.ChannelOf(take, 0))).DefaultIfEmpty().Average();

    private static double Level(IReadOnlyCollection<double> values) => Math.Sqrt(values.Average(static value => value * value));

    private static double Decibels(double level) => 20 * Math.Log10(Math.Max(level, Silence));
}
