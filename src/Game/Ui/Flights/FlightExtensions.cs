namespace Zorvel.Ui.Flights;

public static class FlightExtensions
{
    private const float Gap = 0.02f;

    /// <summary>Starts things one after the other, a moment apart.</summary>
    public static async Task InQuickSuccession(this World world, int count, Action<int> start)
    {
        for (var i = 0; i < count; i++)
        {
            start(i);
            await world.Waits.Seconds(Gap);
        }
    }

    /// <summary>Lets the coin icon of a panel jump, if the panel is there and has one.</summary>
    public static void PumpCoinIcon(this Component? panel, IconPumpData data)
    {
        if (Exists(panel) && panel.Get<IconPumpProvider>()?.CoinIconTransform is { } icon)
            UIIconPump.Pump(icon, data);
    }
}
