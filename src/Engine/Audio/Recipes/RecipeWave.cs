namespace Engine;

/// <summary>What sounds in a layer before its effects: a wave, a noise, a bell.</summary>
sealed class RecipeWave
{
    readonly Stroke stroke;
    readonly RecipePart part;
    readonly double[] hertz, loud, ratios;
    readonly uint stream;
    readonly string kind;

    RecipeWave(RecipePart part, Stroke stroke, double[] loud)
    {
        (this.part, this.stroke, this.loud) = (part, stroke, loud);
        var words = part.Words("wave", "sine");
        kind = words[0];
        ratios = Array.ConvertAll(words[1..], RecipePart.Number);
        hertz = Shake.Bend(part, stroke, "pitch", part.Sweep("pitch", "440").Over(stroke, ratio: true));
        stream = NoiseStream.Mix(stroke.Stream, 2);
    }

    /// <param name="loud">The layer's loudness over time: the high partials of a bell die with it.</param>
    public static double[] Render(RecipePart part, Stroke stroke, double[] loud)
    {
        var wave = new RecipeWave(part, stroke, loud);
        return wave.kind is "white" or "pink" or "brown" or "crackle" ? wave.Noise() : wave.Tone();
    }

    double White(int i) => NoiseStream.At(stream, stroke.Time(i));

    double[] Noise()
    {
        double a = 0, b = 0, c = 0;
        var clicks = NoiseStream.Mix(stream, 1);
        return Each(kind switch
        {
            "white" => White,
            "brown" => i => a = 0.995 * a + 0.1 * White(i),
            "crackle" => i => (NoiseStream.At(clicks, stroke.Time(i)) + 1) / 2 < hertz[i] / Samples.Rate ? White(i) : 0,
            _ => i =>
            {
                var w = White(i);
                (a, b, c) = (0.99765 * a + 0.0990460 * w, 0.963 * b + 0.2965164 * w, 0.57 * c + 1.0526913 * w);
                return 0.4 * (a + b + c + 0.1848 * w);
            },
        });
    }

    double[] Tone()
    {
        var phase = stroke.Phase(hertz);
        var waves = stroke.WavesInTurn(phase);
        var width = kind == "square" ? part.Sweep("width", "0.5").Over(stroke) : [];
        var index = kind == "fm" ? part.Sweep("index", "2").Over(stroke) : [];
        double Turn(int i) => phase[i] - Math.Floor(phase[i]);
        return Each(kind switch
        {
            "sine" => i => Math.Sin(2 * Math.PI * Turn(i)),
            "triangle" => i => 1 - 4 * Math.Abs(Turn(i) - 0.5),
            "saw" => i => 2 * Turn(i) - 1 - Blep(Turn(i), hertz[i] / Samples.Rate),
            "square" => i => Square(Turn(i), width[i], hertz[i] / Samples.Rate),
            "fm" => i => Math.Sin(2 * Math.PI * phase[i] + index[i] * Math.Sin(2 * Math.PI * ratios[0] * phase[i])),
            "bell" => i => Bell(phase[i], loud[i]),
            "grit" => i => NoiseStream.At(stream, Math.Floor(phase[i] + 0.5) % waves),
            _ => throw new FormatException($"no wave is called \"{kind}\""),
        });
    }

    double Bell(double phase, double loud)
    {
        var sum = 0.0;
        for (var k = 0; k < ratios.Length; k++)
            sum += Math.Sin(2 * Math.PI * ratios[k] * phase) * Math.Pow(loud, k) / (k + 1);
        return sum;
    }

    static double Square(double t, double width, double step) =>
        (t < width ? 1 : -1) + Blep(t, step) - Blep(t < width ? t - width + 1 : t - width, step) - (2 * width - 1);

    /// <summary>Rounds the jump of a wave, so that it does not whistle.</summary>
    static double Blep(double t, double step) =>
        t < step ? 2 * t / step - t / step * (t / step) - 1
        : t > 1 - step ? (t - 1) / step * ((t - 1) / step) + 2 * (t - 1) / step + 1
        : 0;

    double[] Each(Func<int, double> sample)
    {
        var x = new double[stroke.Length];
        for (var i = 0; i < x.Length; i++) x[i] = sample(i);
        return x;
    }
}
