using System.Globalization;
using System.Text.RegularExpressions;

namespace Engine.Baking;

/// <summary>A sound effect written as text: statements for the whole sound, then its layers. Content/Sounds/README.md tells the format.</summary>
public sealed partial class Recipe
{
    private static readonly HashSet<string> Effects =
        ["loud", "wobble", "jitter", "lowpass", "highpass", "bandpass", "dull", "thin", "vowel", "drive", "echo", "room"];
    private static readonly HashSet<string> ForWhole = ["loop", "loudness", "versions", "vary", "tune", "seed"];
    private static readonly HashSet<string> ForLayer =
        ["wave", "pitch", "index", "width", "start", "repeat", "steps", "fade", "vary", "only", "level"];

    private readonly RecipePart _whole = new();
    private readonly List<RecipePart> _layers = [];
    private readonly int _loop, _seed;
    private readonly string _name;

    /// <param name="name">Named in errors.</param>
    public Recipe(string name, string text)
    {
        _name = name;
        var number = 0;
        foreach (var raw in text.Split('\n'))
        {
            number++;
            var line = Comment().Replace(raw, "").Trim();
            var gap = line.IndexOf(' ');
            var word = gap < 0 ? line : line[..gap];
            if (word == "layer")
                _layers.Add(new());
            else if (Effects.Contains(word) || (_layers.Count == 0 ? ForWhole : ForLayer).Contains(word))
                (_layers.Count == 0 ? _whole : _layers[^1]).Statements.Add(new(word, gap < 0 ? "" : line[gap..].Trim()));
            else if (word != "")
                throw new FormatException($"{name}:{number}: \"{word}\" means nothing here");
        }
        _loop = (int)(_whole.Number("loop", 0) * Samples.Rate);
        _seed = (int)_whole.Number("seed", 1);
    }

    /// <summary>How many slightly different takes of the sound there are.</summary>
    public int Versions => (int)_whole.Number("versions", 1);

    /// <param name="version">Counted from 1.</param>
    public Samples Render(int version)
    {
        try
        {
            return new(Array.ConvertAll(Mix(version), Samples.Round), 1);
        }
        catch (Exception error) when (error is FormatException or IndexOutOfRangeException)
        {
            throw new FormatException($"{_name}: {error.Message}", error);
        }
    }

    private double[] Mix(int version)
    {
        var tune = _whole.Numbers("tune", "0");
        var shift = Math.Pow(2, (_whole.Vary("pitch") * Spread(version, 0.618034) + tune[(version - 1) % tune.Length]) / 12);
        var speed = 1 + _whole.Vary("speed") / 100 * Spread(version, 0.569840);
        var laid = _layers.SelectMany((layer, i) => Strokes(layer, i + 1, version, shift, speed)).ToList();
        var x = new double[_loop > 0 ? 2 * _loop : laid.Max(s => s.Begin + s.Sound.Length) + Tail()];
        foreach (var (begin, sound) in laid)
            Lay(x, begin, sound);
        RecipeEffects.Apply(_whole, new(x.Length, speed, NoiseStream.Mix((uint)_seed, (uint)version), shift, _loop), x);
        RecipeFilters.Thin(x, 20);
        x = _loop > 0 ? SecondTurn(x) : Edged(x, 882);
        Loudness.Set(x, _whole.Number("loudness", -16) + _whole.Vary("level") * Spread(version, 0.754878));
        return x;
    }

    /// <summary>Spreads the versions evenly between -1 and 1.</summary>
    private static double Spread(int version, double step) => 2 * ((0.5 + (version - 1) * step) % 1) - 1;

    private int Tail() => (int)(_whole.Statements.Sum(s => s.Word switch
    {
        "room" => 0.4 * RecipePart.Number(s.Words[0]),
        "echo" => 3 * RecipePart.Number(s.Words[0]),
        _ => 0,
    }) * Samples.Rate);

    private IEnumerable<(int Begin, double[] Sound)> Strokes(RecipePart layer, int number, int version, double shift, double speed)
    {
        if (layer.Words("only") is { Length: > 0 } only && !only.Contains(version.ToString(CultureInfo.InvariantCulture)))
            yield break;
        var repeat = layer.Numbers("repeat", "1 0");
        var steps = layer.Numbers("steps", "0");
        var loud = new RecipeSweep(layer.Text("loud", "1"), 4);
        var endless = loud.Seconds == 0;
        double start = layer.Number("start", 0), gap = repeat[1], level = layer.Number("level", 0), fade = layer.Number("fade", 0);
        for (var i = 0; i < (int)repeat[0]; i++)
        {
            var stream = NoiseStream.Mix(NoiseStream.Mix(NoiseStream.Mix((uint)_seed, (uint)version), (uint)number), (uint)i + 1);
            double Off(int k, string name) => NoiseStream.At(NoiseStream.Mix(stream, 1), k) * layer.Vary(name);
            var stroke = new RecipeStroke(endless ? 2 * _loop : (int)(loud.Seconds / speed * Samples.Rate), speed, stream,
                shift * Math.Pow(2, (steps[i % steps.Length] + Off(0, "pitch")) / 12), endless ? _loop : 0);
            var x = RecipeWave.Render(layer, stroke, loud.Over(stroke));
            RecipeEffects.Apply(layer, stroke, x);
            var gain = Math.Pow(10, (level + Off(1, "level") - i * fade) / 20);
            for (var n = 0; n < x.Length; n++)
                x[n] *= gain;
            var begin = endless ? 0 : (int)((start / speed + Off(2, "start")) * Samples.Rate);
            yield return (_loop > 0 ? (begin % _loop + _loop) % _loop : Math.Max(0, begin), endless ? x : Edged(x, 200));
            start += gap;
            gap *= repeat.Length > 2 ? repeat[2] : 1;
        }
    }

    /// <summary>Adds a stroke; in a loop to both of its turns.</summary>
    private void Lay(double[] x, int begin, double[] stroke)
    {
        for (var place = begin; place < x.Length; place += _loop > 0 && stroke.Length < x.Length ? _loop : x.Length)
        {
            for (var i = 0; i < stroke.Length && place + i < x.Length; i++)
                x[place + i] += stroke[i];
        }
    }

    /// <summary>A loop is made for two turns and keeps the second, whose end fades over into what led to its beginning.</summary>
    private double[] SecondTurn(double[] x)
    {
        var turn = new double[_loop];
        for (var i = 0; i < _loop; i++)
        {
            var fade = Math.Max(0, i - _loop + 2206) / 2205.0;
            turn[i] = x[_loop + i] * (1 - fade) + x[i] * fade;
        }
        return turn;
    }

    private static double[] Edged(double[] x, double end)
    {
        for (var i = 0; i < x.Length; i++)
            x[i] *= Math.Min(1, i / 20.0) * Math.Min(1, (x.Length - 1 - i) / end);
        return x;
    }

    [GeneratedRegex(@"#(?=\s|$).*")]
    private static partial Regex Comment();
}
