namespace Zorvel.Meta.Workshop;

/// <summary>What a level that was just bought has brought.</summary>
/// <param name="IsMilestone">An evolution or a better buff.</param>
/// <param name="Exp">For the player's profile.</param>
public readonly record struct LevelGain(bool IsEvolution, bool IsMilestone, int Exp);
