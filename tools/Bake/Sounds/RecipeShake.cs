namespace Engine.Baking;

/// <summary>A "wobble" (regular) or "jitter" (random) that moves loudness, pitch or filters.</summary>
internal readonly struct RecipeShake
{
    private readonly double[] _curve;
    private readonly double _depth;

    private RecipeShake(RecipeLine statement, int line, RecipeStroke stroke)
    {
        var (what, rate) = statement.Around("at");
        var loud = statement.Values.StartsWith("loud", StringComparison.Ordinal);
        if (rate == null)
            throw new FormatException($"\"{statement.Word}\" lacks its \"at\"");
        var phase = stroke.Phase(new RecipeSweep(rate).Over(stroke, ratio: true));
        _depth = RecipePart.Number(RecipeLine.Split(what)[1]);
        _curve = phase;
        if (statement.Word == "wobble")
            Wobble(loud);
        else
            Jitter(loud, NoiseStream.Mix(stroke.Stream, (uint)(10 + line)), stroke.WavesInTurn(phase));
    }

    /// <summary>Moves what the statements of a part that aim at it ("pitch" or "filter") move, by semitones.</summary>
    public static double[] Bend(RecipePart part, RecipeStroke stroke, string target, double[] hertz)
    {
        for (var line = 0; line < part.Statements.Count; line++)
        {
            if (part.Statements[line] is { Word: "wobble" or "jitter" } statement && statement.Values.StartsWith(target, StringComparison.Ordinal))
            {
                var shake = new RecipeShake(statement, line, stroke);
                for (var i = 0; i < hertz.Length; i++)
                    hertz[i] *= Math.Pow(2, shake._depth * shake._curve[i] / 12);
            }
        }
        for (var i = 0; i < hertz.Length; i++)
            hertz[i] *= stroke.Shift;
        return hertz;
    }

    /// <summary>Takes up to the statement's share of the loudness away.</summary>
    public static void Loudness(RecipeLine statement, int line, RecipeStroke stroke, double[] x)
    {
        var shake = new RecipeShake(statement, line, stroke);
        for (var i = 0; i < x.Length; i++)
            x[i] *= 1 - shake._depth * shake._curve[i];
    }

    private void Wobble(bool loud)
    {
        for (var i = 0; i < _curve.Length; i++)
            _curve[i] = loud ? 0.5 - 0.5 * Math.Cos(2 * Math.PI * _curve[i]) : Math.Sin(2 * Math.PI * _curve[i]);
    }

    private void Jitter(bool loud, uint stream, double bends)
    {
        for (var i = 0; i < _curve.Length; i++)
        {
            double whole = Math.Floor(_curve[i]), u = _curve[i] - whole;
            u = u * u * (3 - 2 * u);
            var y = NoiseStream.At(stream, whole % bends) * (1 - u) + NoiseStream.At(stream, (whole + 1) % bends) * u;
            _curve[i] = loud ? (1 + y) / 2 : y;
        }
    }
}
