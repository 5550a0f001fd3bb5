namespace Zorvel.Balance;

/// <summary>How one battle went, and what was bought before it.</summary>
/// <param name="Number">Counted from 1 in each level.</param>
/// <param name="Stage">The last stage that was reached, from 1.</param>
/// <param name="Coins">Earned in the battle.</param>
/// <param name="Tower">What stood on the wheels, from the bottom.</param>
public sealed record Attempt(int Level, int Number, bool IsWon, float Seconds, int Stage, int Coins, IReadOnlyList<Offer> Bought, string Tower);
