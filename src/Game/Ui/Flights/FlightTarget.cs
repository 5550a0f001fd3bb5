using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Flights;

/// <summary>The icon of a counter, to which coins and the like fly.</summary>
public sealed class FlightTarget : Component
{
    [Inject] private readonly CoinFlightHandler _flights = null!;

    public required CoinBarType Bar { get; init; }

    /// <summary>Tells counters apart that several pages have.</summary>
    public PageId Page { get; init; } = PageId.None;

    /// <summary>The battle page has a counter at home and one in the battle.</summary>
    public bool IsScreenShown => Node.GetAllInParents<BaseWindow>().LastOrDefault() is not { IsShown: false };

    protected override void OnCreate() => _flights.Targets.Add(this);

    protected override void OnDestroy() => _flights.Targets.Remove(this);
}
