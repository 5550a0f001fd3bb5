namespace Engine.Tests;

/// <summary>Makes test sounds and measures how much of a pitch is in a mix.</summary>
internal static class Tone
{
    /// <summary>A sine that can go round without a seam.</summary>
    public static SoundClip Clip(int hertz, float loudness = 0.3f, float seconds = 1)
    {
        var data = new short[(int)(seconds * Samples.Rate)];
        for (var i = 0; i < data.Length; i++)
            data[i] = Samples.Round(loudness * Math.Sin(2 * Math.PI * hertz * i / Samples.Rate));
        return new SoundClip($"{hertz} Hz", new Samples(data, 1));
    }

    /// <summary>The loudness of one pitch in the left channel, as <see cref="Clip"/> takes it.</summary>
    public static double Level(ReadOnlySpan<float> stereo, int hertz)
    {
        double sine = 0, cosine = 0;
        var count = stereo.Length / 2;
        for (var i = 0; i < count; i++)
        {
            var (s, c) = Math.SinCos(2 * Math.PI * hertz * i / Samples.Rate);
            sine += s * stereo[2 * i];
            cosine += c * stereo[2 * i];
        }
        return 2 * Math.Sqrt(sine * sine + cosine * cosine) / count;
    }
}
