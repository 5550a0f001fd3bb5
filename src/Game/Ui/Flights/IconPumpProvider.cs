namespace Zorvel.Ui.Flights;

/// <summary>Tells where a panel has the icons that jump.</summary>
public sealed class IconPumpProvider : Component
{
    public Node? CoinIconTransform { get; init; }

    public Node? EnergyIconTransform { get; init; }
}
