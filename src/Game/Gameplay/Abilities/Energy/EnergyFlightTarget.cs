/*
 * Answers the flight handler's request for the energy bar by passing its node to the callback.
 */
using Zorvel.Ui.Flights;

namespace Zorvel.Gameplay.Abilities.Energy;

/// <summary>Where flying energy lands.</summary>
public sealed class EnergyFlightTarget : Component
{
    [Inject] private readonly CoinFlightHandler _flightHandler = null!;

    public required Node FlightTarget { get; init; }

    protected override void OnStart() => _flightHandler.EnergyBarPosRequested += Answer;

    /// <summary>
    /// Without this the handler would go on holding and asking a destroyed component.
    /// </summary>
    protected override void OnDestroy() => _flightHandler.EnergyBarPosRequested -= Answer;

    private void Answer(Action<Node> answer) => answer(FlightTarget);
}
