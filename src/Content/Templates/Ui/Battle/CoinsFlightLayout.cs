using Zorvel.Content.Templates.Level;
using Zorvel.Framework.Panels;

namespace Zorvel.Content.Templates;

/// <summary>Where coins fly to their counters.</summary>
[Catalog]
public static class CoinsFlightLayout
{
    public static RectNode CoinsFlightPanel(World world)
    {
        var panel = Coins.FlightPanel(world);
        panel.Name = nameof(CoinsFlightPanel);
        panel.Add(new IDComponent());
        return panel;
    }
}
