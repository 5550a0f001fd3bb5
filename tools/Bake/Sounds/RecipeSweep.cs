using System.Text.RegularExpressions;

namespace Engine.Baking;

/// <summary>A value that moves with time: "400, 80 in 0.1, hold 0.05, 60 in 0.2 bend 3".</summary>
internal sealed partial class RecipeSweep
{
    private static readonly Dictionary<string, double[]> Vowels = new()
    {
        ["ah"] = [730, 1090, 2440], ["eh"] = [530, 1840, 2480], ["ee"] = [270, 2290, 3010],
        ["oh"] = [500, 840, 2400], ["oo"] = [300, 750, 2240], ["er"] = [490, 1350, 1700],
    };

    private readonly record struct Point(double[] Value, double Seconds, double Bend);

    private readonly List<Point> _points = [];

    /// <param name="fallingBend">The bend wherever the value falls and names none of its own.</param>
    public RecipeSweep(string text, double fallingBend = 0)
    {
        foreach (var item in text.Split(','))
            _points.Add(Read(RecipeLine.Split(item), fallingBend));
    }

    public double Seconds => _points.Sum(p => p.Seconds);

    /// <summary>The value at every sample of a stroke.</summary>
    /// <param name="ratio">Moves in equal ratios, as hertz do, instead of equal steps.</param>
    /// <param name="part">Which of a vowel's three frequencies is meant.</param>
    public double[] Over(RecipeStroke stroke, bool ratio = false, int part = 0)
    {
        var result = new double[stroke.Length];
        if (_points.Count == 1)
            Array.Fill(result, _points[0].Value[part]);
        else
        {
            for (var i = 0; i < result.Length; i++)
                result[i] = At(stroke.Time(i) / (double)Samples.Rate * stroke.Speed, ratio, part);
        }
        return result;
    }

    private double At(double time, bool ratio, int part)
    {
        var (last, begin) = (1, 0.0);
        while (last + 1 < _points.Count && time >= begin + _points[last].Seconds)
            begin += _points[last++].Seconds;
        var (old, next) = (_points[last - 1].Value[part], _points[last].Value[part]);
        var x = Progress(_points[last], time - begin);
        return ratio ? old * (x < 1 ? Math.Pow(next / old, x) : next / old) : old + (next - old) * x;
    }

    /// <summary>How far the value has moved to a point, from 0 to 1. Most samples lie behind the last one.</summary>
    private static double Progress(Point point, double time)
    {
        var x = Math.Clamp(time / Math.Max(point.Seconds, 1e-9), 0, 1);
        return point.Bend == 0 || x == 1 ? x : (1 - Math.Exp(-point.Bend * x)) / (1 - Math.Exp(-point.Bend));
    }

    private Point Read(string[] words, double fallingBend)
    {
        switch (words)
        {
            case ["hold", var seconds]:
                return new(_points[^1].Value, RecipePart.Number(seconds), 0);
            case [var start]:
                return new(Value(start), 0, 0);
            case [var next, "in", var seconds, .. var rest]:
                var value = Value(next);
                var falls = value.Zip(_points[^1].Value).All(p => p.First < p.Second);
                return new(value, RecipePart.Number(seconds), rest is ["bend", var bend] ? RecipePart.Number(bend) : falls ? fallingBend : 0);
            default:
                throw new FormatException($"\"{string.Join(' ', words)}\" should be VALUE in SECONDS");
        }
    }

    /// <summary>A number, a note as its frequency, or a vowel as its three.</summary>
    private static double[] Value(string text)
    {
        if (Vowels.TryGetValue(text, out var vowel))
            return vowel;
        var note = Note().Match(text);
        if (!note.Success)
            return [RecipePart.Number(text)];
        var key = "C D EF G A B".IndexOf(text[0]) + (note.Groups[2].Value switch { "#" => 1, "b" => -1, _ => 0 });
        return [440 * Math.Pow(2, (key + 12 * (text[^1] - '0') - 57) / 12.0)];
    }

    [GeneratedRegex("^([A-G])([#b]?)([0-9])$")]
    private static partial Regex Note();
}
