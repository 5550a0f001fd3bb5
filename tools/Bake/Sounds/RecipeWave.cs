namespace Engine.Baking;

/// <summary>What sounds in a layer before its effects: a wave, a noise, a bell.</summary>
internal sealed class RecipeWave
{
    private readonly RecipeStroke _stroke;
    private readonly RecipePart _part;
    private readonly double[] _hertz, _loud, _ratios;
    private readonly uint _stream;
    private readonly string _kind;

    private RecipeWave(RecipePart part, RecipeStroke stroke, double[] loud)
    {
        (_part, _stroke, _loud) = (part, stroke, loud);
        var words = _part.Words("wave", "sine");
        _kind = words[0];
        _ratios = Array.ConvertAll(words[1..], RecipePart.Number);
        _hertz = RecipeShake.Bend(_part, _stroke, "pitch", _part.Sweep("pitch", "440").Over(_stroke, ratio: true));
        _stream = NoiseStream.Mix(_stroke.Stream, 2);
    }

    /// <param name="loud">The layer's loudness over time: the high partials of a bell die with it.</param>
    public static double[] Render(RecipePart part, RecipeStroke stroke, double[] loud)
    {
        var wave = new RecipeWave(part, stroke, loud);
        return wave._kind is "white" or "pink" or "brown" or "crackle" ? wave.Noise() : wave.Tone();
    }

    private double White(int i) => NoiseStream.At(_stream, _stroke.Time(i));

    private double[] Noise()
    {
        double a = 0, b = 0, c = 0;
        var clicks = NoiseStream.Mix(_stream, 1);
        return Each(_kind switch
        {
            "white" => White,
            "brown" => i => a = 0.995 * a + 0.1 * White(i),
            "crackle" => i => (NoiseStream.At(clicks, _stroke.Time(i)) + 1) / 2 < _hertz[i] / Samples.Rate ? White(i) : 0,
            _ => Pink,
        });

        double Pink(int i)
        {
            var w = White(i);
            (a, b, c) = (0.99765 * a + 0.0990460 * w, 0.963 * b + 0.2965164 * w, 0.57 * c + 1.0526913 * w);
            return 0.4 * (a + b + c + 0.1848 * w);
        }
    }

    private double[] Tone()
    {
        var phase = _stroke.Phase(_hertz);
        var waves = _stroke.WavesInTurn(phase);
        var width = _kind == "square" ? _part.Sweep("width", "0.5").Over(_stroke) : [];
        var index = _kind == "fm" ? _part.Sweep("index", "2").Over(_stroke) : [];
        double Turn(int i) => phase[i] - Math.Floor(phase[i]);
        return Each(_kind switch
        {
            "sine" => i => Math.Sin(2 * Math.PI * Turn(i)),
            "triangle" => i => 1 - 4 * Math.Abs(Turn(i) - 0.5),
            "saw" => i => 2 * Turn(i) - 1 - Blep(Turn(i), _hertz[i] / Samples.Rate),
            "square" => i => Square(Turn(i), width[i], _hertz[i] / Samples.Rate),
            "fm" => i => Math.Sin(2 * Math.PI * phase[i] + index[i] * Math.Sin(2 * Math.PI * _ratios[0] * phase[i])),
            "bell" => i => Bell(phase[i], _loud[i]),
            "grit" => i => NoiseStream.At(_stream, Math.Floor(phase[i] + 0.5) % waves),
            _ => throw new FormatException($"no wave is called \"{_kind}\""),
        });
    }

    private double Bell(double phase, double loud)
    {
        var sum = 0.0;
        for (var k = 0; k < _ratios.Length; k++)
            sum += Math.Sin(2 * Math.PI * _ratios[k] * phase) * Math.Pow(loud, k) / (k + 1);
        return sum;
    }

    private static double Square(double t, double width, double step) =>
        (t < width ? 1 : -1) + Blep(t, step) - Blep(t < width ? t - width + 1 : t - width, step) - (2 * width - 1);

    /// <summary>Rounds the jump of a wave, so that it does not whistle.</summary>
    private static double Blep(double t, double step) =>
        t < step ? 2 * t / step - t / step * (t / step) - 1
        : t > 1 - step ? (t - 1) / step * ((t - 1) / step) + 2 * (t - 1) / step + 1
        : 0;

    private double[] Each(Func<int, double> sample)
    {
        var x = new double[_stroke.Length];
        for (var i = 0; i < x.Length; i++)
            x[i] = sample(i);
        return x;
    }
}
