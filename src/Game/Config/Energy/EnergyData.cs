namespace Zorvel.Config;

/// <summary>Price and speed of one level of energy production.</summary>
public sealed class EnergyData
{
    public int Level;
    public long Cost;
    public float EnergyPerSec;
}
