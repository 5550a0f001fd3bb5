using System.Numerics;

namespace Zorvel.Ui.Flights;

/// <summary>One order to let something fly to a counter.</summary>
/// <param name="Target">None while the counter is not on the screen.</param>
/// <param name="Landed">To be called when the first coin arrives.</param>
public sealed record CoinFlight(Vector2 Start, PositionType PositionType, Node? Target, CoinType CoinType, Action? Landed);
