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
}
