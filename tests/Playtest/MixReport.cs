using System.Globalization;

namespace Zorvel.Playtest;

/// <summary>What a recorded mix measures. Everything is in decibels below full scale, but the shares.</summary>
/// <param name="Peak">The highest sample.</param>
/// <param name="Loudness">Of the whole recording.</param>
/// <param name="Quietest">The quietest half second.</param>
/// <param name="Loudest">The loudest half second.</param>
/// <param name="Highs">The share of its energy above 2 kHz.</param>
/// <param name="Groups">The loudness of each group of the mixer that was heard.</param>
internal sealed record MixReport(
    double Peak, double Loudness, double Quietest, double Loudest, double Highs, IReadOnlyDictionary<string, double> Groups)
{
    private const double Silence = 1e-5;
    private const float HighsFrom = 2000;

    /// <summary>Plays on while the mix is written into a WAV file.</summary>
    public static MixReport Record(Audio audio, string file, float seconds, Action playFrame)
    {
        var meters = audio.Mixer.Groups.ToDictionary(static group => group, static _ => new List<double>());
        using (audio.Record(file))
        {
            for (var frames = (int)MathF.Round(seconds / Clock.FrameLength); frames > 0; frames--)
            {
                playFrame();
                foreach (var (group, levels) in meters)
                    levels.Add(group.Level);
            }
        }
        return Measure(WaveFile.Read(file), meters);
    }

    public override string ToString()
    {
        var groups = Groups.Select(static group => string.Create(CultureInfo.InvariantCulture, $"  {group.Key} {group.Value:0.0} dB"));
        return string.Create(CultureInfo.InvariantCulture,
            $"  peak {Peak:0.0} dB, loudness {Loudness:0.0} dB, half seconds from {Quietest:0.0} to {Loudest:0.0} dB, {Highs:0%} above 2 kHz\n")
            + string.Join('\n', groups);
    }

    private static MixReport Measure(Samples samples, Dictionary<MixerGroup, List<double>> meters)
    {
        var mix = samples.Data.Select(static sample => sample / 32768.0).ToArray();
        var halfSeconds = mix.Chunk(Samples.Rate).Where(static part => part.Length == Samples.Rate).Select(Level).ToList();
        return new MixReport(
            Decibels(mix.Max(Math.Abs)), Decibels(Level(mix)), Decibels(halfSeconds.Min()), Decibels(halfSeconds.Max()),
            Math.Pow(Level(WithoutLows(mix)) / Math.Max(Level(mix), Silence), 2),
            meters.Where(static meter => Level(meter.Value) > Silence)
                .ToDictionary(static meter => meter.Key.Path.Split('/')[^1], static meter => Decibels(Level(meter.Value))));
    }

    private static double Level(IReadOnlyCollection<double> values) => Math.Sqrt(values.Average(static value => value * value));

    private static double Decibels(double level) => 20 * Math.Log10(Math.Max(level, Silence));

    /// <summary>Left and right lie in turns, so each value looks back by two.</summary>
    private static double[] WithoutLows(double[] stereo)
    {
        var keep = Math.Exp(-2 * Math.PI * HighsFrom / Samples.Rate);
        for (var pass = 0; pass < 4; pass++)
        {
            var highs = new double[stereo.Length];
            for (var i = 2; i < stereo.Length; i++)
                highs[i] = keep * (highs[i - 2] + stereo[i] - stereo[i - 2]);
            stereo = highs;
        }
        return stereo;
    }
}
