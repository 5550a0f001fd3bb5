using Zorvel.Data;
using static Zorvel.Data.WeaponDistanceType;

namespace Zorvel.Balance;

/// <summary>Tells whether a level asks for a tower of its own: how many attempts it takes with that tower, and with another of the same price.</summary>
public static class IdeaTrial
{
    private const int MostAttempts = 15;

    private static readonly Duel[] Duels =
    [
        new(5, 60, [close, far, far], [close, close, medium]),
        new(12, 200, [close, far, far], [close, medium, medium]),
        new(14, 250, [far, far, far], [close, close, close]),
        new(16, 250, [close, far, far], [close, medium, medium]),
        new(23, 700, [far, far, far], [close, medium, close]),
        new(30, 8000, [far, far, far], [close, medium, close]),
        new(32, 3500, [close, medium, close], [far, far, far]),
        new(40, 14000, [far, far, far], [close, medium, close]),
        new(48, 25000, [far, far, far], [close, medium, close]),
        new(50, 25000, [close, medium, far, far], [far, far, medium, close]),
        new(52, 50000, [far, far, far], [close, medium, close]),
    ];

    /// <param name="levels">All that have a duel, if it names none.</param>
    public static string Attempts(int players, int cores, IReadOnlyList<int> levels)
    {
        var duels = Duels.Where(duel => levels.Count == 0 || levels.Contains(duel.Level)).ToList();
        var attempts = duels.SelectMany(static duel => new[] { (duel, duel.Answer), (duel, duel.Other) })
            .SelectMany(_ => Enumerable.Range(0, players), static (side, player) => (side.duel, Tower: side.Item2, player))
            .AsParallel().AsOrdered().WithDegreeOfParallelism(cores)
            .Select(static trial => Last(trial.duel, trial.Tower, trial.player))
            .ToList();
        return string.Join(Environment.NewLine, attempts.Chunk(players).Chunk(2).Zip(duels, static (sides, duel) =>
            $"{duel.Level,5}  {Column(duel.Answer, sides[0])}  {Column(duel.Other, sides[1])}"));
    }

    private static string Column(IReadOnlyList<WeaponDistanceType> tower, IReadOnlyList<Attempt> last) =>
        $"{string.Join(' ', tower),-28}{last.Average(static attempt => attempt.Number),4:F1}: "
        + $"{string.Join(' ', last.Select(static attempt => attempt.IsWon ? $"{attempt.Number}" : "-")),-18}";

    /// <summary>His equipment suits the level, and before each attempt he spends the same purse.</summary>
    /// <returns>The attempt that won, or the one with which he gave up.</returns>
    private static Attempt Last(Duel duel, IReadOnlyList<WeaponDistanceType> tower, int player)
    {
        using var campaign = new Campaign(new PlayerKind("", new TowerBuyer(tower), Habits.Boosters), player)
        {
            Gift = _ => duel.Purse, MostAttempts = MostAttempts,
        };
        return campaign.Play(duel.Level, duel.Level).Last();
    }

    /// <param name="Purse">Coins for each attempt; with the right ones the better tower wins at the third to sixth.</param>
    /// <param name="Answer">What the level asks for, from the bottom.</param>
    private sealed record Duel(int Level, int Purse, WeaponDistanceType[] Answer, WeaponDistanceType[] Other);
}
