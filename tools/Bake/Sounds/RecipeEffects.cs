namespace Engine.Baking;

/// <summary>The effects of a layer or of the whole sound, from top to bottom.</summary>
internal static class RecipeEffects
{
    private static readonly (double Ring, double Share)[] Throat = [(7, 1), (9, 0.6), (10, 0.35)];

    public static void Apply(RecipePart part, RecipeStroke stroke, double[] x)
    {
        for (var line = 0; line < part.Statements.Count; line++)
            Apply(part, line, stroke, x);
    }

    private static void Apply(RecipePart part, int line, RecipeStroke stroke, double[] x)
    {
        var statement = part.Statements[line];
        switch (statement.Word)
        {
            case "loud":
                var loud = new RecipeSweep(statement.Values, 4).Over(stroke);
                for (var i = 0; i < x.Length; i++)
                    x[i] *= loud[i];
                break;
            case "wobble" or "jitter" when statement.Values.StartsWith("loud", StringComparison.Ordinal):
                RecipeShake.Loudness(statement, line, stroke, x);
                break;
            case "dull":
                RecipeFilters.Dull(x, Cutoff(statement.Values));
                break;
            case "thin":
                RecipeFilters.Thin(x, Cutoff(statement.Values));
                break;
            case "lowpass" or "highpass" or "bandpass":
                var (cutoff, ring) = statement.Around("ring");
                RecipeFilters.Pass(statement.Word, x, Cutoff(cutoff), ring is null ? 0.7 : RecipePart.Number(ring));
                break;
            case "vowel":
                Vowel(statement, stroke, x);
                break;
            case "drive":
                var amount = RecipePart.Number(statement.Values);
                var top = Math.Tanh(amount);
                for (var i = 0; i < x.Length; i++)
                    x[i] = Math.Tanh(amount * x[i]) / top;
                break;
            case "room":
                RecipeFilters.Room(x, RecipePart.Number(statement.Words[0]), RecipePart.Number(statement.Words[1]));
                break;
            case "echo":
                var (gap, share) = ((int)(RecipePart.Number(statement.Words[0]) * Samples.Rate), RecipePart.Number(statement.Words[1]));
                for (var i = gap; i < x.Length; i++)
                    x[i] += share * x[i - gap];
                break;
        }

        double[] Cutoff(string text) => RecipeShake.Bend(part, stroke, "filter", new RecipeSweep(text).Over(stroke, ratio: true));
    }

    private static void Vowel(RecipeLine statement, RecipeStroke stroke, double[] x)
    {
        var (vowels, size) = statement.Around("size");
        var scale = stroke.Shift / (size is null ? 1 : RecipePart.Number(size));
        var bands = Array.ConvertAll(Throat, _ => (double[])x.Clone());
        for (var band = 0; band < bands.Length; band++)
        {
            var hertz = Array.ConvertAll(new RecipeSweep(vowels).Over(stroke, ratio: true, band), f => scale * f);
            RecipeFilters.Pass("bandpass", bands[band], hertz, Throat[band].Ring);
        }
        for (var i = 0; i < x.Length; i++)
        {
            var sum = 0.0;
            for (var band = 0; band < bands.Length; band++)
                sum += Throat[band].Share * bands[band][i];
            x[i] = 2 * sum;
        }
    }
}
