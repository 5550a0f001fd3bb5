namespace Zorvel.Balance;

/// <summary>How one battle went, and what was bought before it.</summary>
/// <param name="Number">Counted from 1 in each level.</param>
/// <param name="Stage">The last stage that was reached, from 1.</param>
/// <param name="Coins">Earned in the battle.</param>
/// <param name="Tower">
/// What stood on the wheels, from the bottom: for each block its level, and its weapon with its evolution and stage.
/// </param>
public sealed record Attempt(int Level, int Number, bool IsWon, float Seconds, int Stage, int Coins, IReadOnlyList<Offer> Bought, string Tower)
{
    /// <summary>Then <see cref="Level"/> is the number of the boss.</summary>
    public required bool IsBoss { get; init; }

    /// <summary>It began at a checkpoint.</summary>
    public required bool HasJumped { get; init; }

    public required int Boosters { get; init; }

    public required Belongings Belongings { get; init; }

    /// <summary>Since the game was started, with all screens between the battles.</summary>
    public required float MinutesPlayed { get; init; }

    public required Sight Sight { get; init; }

    public override string ToString() =>
        $"{(IsBoss ? "boss " : "")}{Level}.{Number} {(IsWon ? "won " : "lost")} {Seconds,4:F0} s {(HasJumped ? "jump" : ""),4} stage {Stage} {Coins,5} coins "
        + $"{Boosters,2} boosters  {Tower,-32} {Belongings}  {MinutesPlayed / 60:F1} h  for {Bought.Sum(static offer => offer.Price)}: {string.Join(' ', Shopping)}";

    private IEnumerable<string> Shopping =>
        Bought.CountBy(static offer => offer.ToString()).Select(static thing => thing.Value == 1 ? thing.Key : $"{thing.Value}x{thing.Key}");
}
