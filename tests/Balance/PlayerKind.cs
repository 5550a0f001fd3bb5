namespace Zorvel.Balance;

/// <summary>How somebody plays. Nobody pays, and nobody watches a video.</summary>
public sealed record PlayerKind(string Name, IBuyer Buyer, Habits Habits = Habits.All)
{
    public static PlayerKind Plain { get; } = new("plain", new PlainBuyer());

    public static PlayerKind Good { get; } = new("good", new GoodBuyer());

    /// <summary>The last two are plain players who leave something out, which tells what it is worth.</summary>
    public static IReadOnlyList<PlayerKind> All { get; } =
    [
        Plain,
        Good,
        Plain with { Name = "no-meta", Habits = Habits.All & ~(Habits.Equipment | Habits.Workshop) },
        Plain with { Name = "no-boosters", Habits = Habits.All & ~Habits.Boosters },
    ];
}
