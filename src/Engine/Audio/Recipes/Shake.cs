namespace Engine;

/// <summary>A "wobble" (regular) or "jitter" (random) that moves loudness, pitch or filters.</summary>
readonly struct Shake
{
    readonly double[] curve;
    readonly double depth;

    Shake(Statement statement, int line, Stroke stroke)
    {
        var (what, rate) = statement.Around("at");
        var loud = statement.Values.StartsWith("loud");
        var phase = stroke.Phase(new Sweep(rate ?? throw new FormatException($"\"{statement.Word}\" lacks its \"at\"")).Over(stroke, ratio: true));
        depth = RecipePart.Number(Statement.Split(what)[1]);
        curve = phase;
        if (statement.Word == "wobble") Wobble(loud);
        else Jitter(loud, NoiseStream.Mix(stroke.Stream, (uint)(10 + line)), stroke.WavesInTurn(phase));
    }

    /// <summary>Moves what the statements of a part that aim at it ("pitch" or "filter") move, by semitones.</summary>
    public static double[] Bend(RecipePart part, Stroke stroke, string target, double[] hertz)
    {
        for (var line = 0; line < part.Statements.Count; line++)
            if (part.Statements[line] is { Word: "wobble" or "jitter" } statement && statement.Values.StartsWith(target))
            {
                var shake = new Shake(statement, line, stroke);
                for (var i = 0; i < hertz.Length; i++) hertz[i] *= Math.Pow(2, shake.depth * shake.curve[i] / 12);
            }
        for (var i = 0; i < hertz.Length; i++) hertz[i] *= stroke.Shift;
        return hertz;
    }

    /// <summary>Takes up to the statement's share of the loudness away.</summary>
    public static void Loudness(Statement statement, int line, Stroke stroke, double[] x)
    {
        var shake = new Shake(statement, line, stroke);
        for (var i = 0; i < x.Length; i++) x[i] *= 1 - shake.depth * shake.curve[i];
    }

    void Wobble(bool loud)
    {
        for (var i = 0; i < curve.Length; i++)
            curve[i] = loud ? 0.5 - 0.5 * Math.Cos(2 * Math.PI * curve[i]) : Math.Sin(2 * Math.PI * curve[i]);
    }

    void Jitter(bool loud, uint stream, double bends)
    {
        for (var i = 0; i < curve.Length; i++)
        {
            double whole = Math.Floor(curve[i]), u = curve[i] - whole;
            u = u * u * (3 - 2 * u);
            var y = NoiseStream.At(stream, whole % bends) * (1 - u) + NoiseStream.At(stream, (whole + 1) % bends) * u;
            curve[i] = loud ? (1 + y) / 2 : y;
        }
    }
}
