using Zorvel.Content.Templates.Level;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Panels;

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
