namespace Zorvel.Data;

/// <summary>When fuel last came in, as the fuel service writes it.</summary>
public sealed class FuelData
{
    public string? LastFuelReceivedTime;
}
