using System.Globalization;
using Engine.Baking;

namespace Zorvel.Playtest.Sounds;

/// <summary>Measures recipes and tunes, for those who write them.</summary>
internal static class SoundReport
{
    /// <param name="file">A recipe or a tune.</param>
    public static string Of(string file)
    {
        var name = Path.GetFileNameWithoutExtension(file);
        if (file.EndsWith(TuneLibrary.Extension, StringComparison.Ordinal))
            return OfTune(name, new TuneLibrary(Read, cacheFolder: "").Load(name));
        var recipe = new Recipe(name, File.ReadAllText(file));
        return OfEffect(name, [.. Enumerable.Range(1, recipe.Versions).AsParallel().AsOrdered().Select(recipe.Render)]);

        string? Read(string neighbour) =>
            Path.Combine(Path.GetDirectoryName(file)!, neighbour) is var path && File.Exists(path) ? File.ReadAllText(path) : null;
    }

    private static string OfTune(string name, Samples tune)
    {
        var loudness = new LoudnessCurve(tune);
        return string.Create(CultureInfo.InvariantCulture, $"{name,-36} {tune.Seconds,5:0.0} s  {loudness.Whole,5:0.0} LUFS  range {loudness.Range:0.0} LU");
    }

    private static string OfEffect(string name, IReadOnlyList<Samples> takes)
    {
        var sounds = takes.Select(static take => Signal.ChannelOf(take, 0)).ToList();
        var spectra = sounds.ConvertAll(static sound => new Spectrum(sound));
        var differences = spectra.SelectMany((one, i) => spectra.Skip(i + 1).Select(one.DifferenceTo)).DefaultIfEmpty();
        return string.Create(CultureInfo.InvariantCulture,
            $"{name,-36} {takes[0].Seconds,5:0.00} s  falls in {sounds.Average(SecondsToFall),5:0.00} s  31-63 Hz {Share(31.5, 63),4:0} dB  63-125 Hz {Share(63, 125),4:0} dB  ")
            + string.Create(CultureInfo.InvariantCulture, $"centre {spectra.Average(static spectrum => spectrum.Centre),5:0} Hz  takes {takes.Count,2}, apart {differences.Average():0.0} dB");

        double Share(double from, double to) =>
            Signal.Decibels(sounds.Average(sound => Signal.Energy(Signal.Between(sound, from, to)) / Signal.Energy(sound)));
    }

    /// <summary>From its loudest moment until it has lost 20 decibels for good.</summary>
    private static double SecondsToFall(double[] sound)
    {
        const int step = Samples.Rate / 100;
        var levels = sound.Chunk(step).Select(static part => Signal.Energy(part) / part.Length).ToList();
        var peak = levels.IndexOf(levels.Max());
        return (levels.FindLastIndex(level => level > levels[peak] / 100) + 1 - peak) / 100.0;
    }
}
