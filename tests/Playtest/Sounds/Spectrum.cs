namespace Zorvel.Playtest.Sounds;

/// <summary>How the energy of a sound lies between low and high, in bands of a third of an octave.</summary>
internal sealed class Spectrum
{
    private const int BandCount = 27;
    private const double Lowest = 40, Silence = 1e-12;

    private static readonly double[] Middles = [.. Enumerable.Range(0, BandCount).Select(static band => Lowest * Math.Pow(2, band / 3.0))];

    private readonly double[] _energies;

    /// <param name="sound">A single channel.</param>
    public Spectrum(double[] sound) => _energies = [.. Middles.AsParallel().AsOrdered().Select(middle =>
        Signal.Energy(Signal.Between(sound, middle * Math.Pow(2, -1 / 6.0), middle * Math.Pow(2, 1 / 6.0))))];

    /// <summary>The frequency around which the energy lies.</summary>
    public double Centre => _energies.Zip(Middles, static (energy, middle) => energy * middle).Sum() / Math.Max(_energies.Sum(), Silence);

    /// <summary>How far two sounds differ in the bands that matter in either, in decibels.</summary>
    public double DifferenceTo(Spectrum other)
    {
        const double matters = 0.003;
        double least = matters * _energies.Max(), leastOther = matters * other._energies.Max();
        return _energies.Zip(other._energies)
            .Where(pair => pair.First > least || pair.Second > leastOther)
            .Average(static pair => Math.Abs(10 * Math.Log10((pair.First + Silence) / (pair.Second + Silence))));
    }
}
