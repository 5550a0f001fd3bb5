namespace Engine;

/// <summary>A note of a tune: when, how high, how strong.</summary>
/// <param name="Since">The pitch from which it slides to its own.</param>
/// <param name="Force">1 for a loud note, -1 for a soft one, else 0.</param>
/// <param name="Place">Its place in a chord played by one hand, from 0.</param>
internal sealed record TuneNote(string Instrument, double Beat, int Pitch, int Since, int Force, double Gain, int Place)
{
    public double Beats { get; set; }
}
