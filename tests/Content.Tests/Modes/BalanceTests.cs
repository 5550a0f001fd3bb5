using Zorvel.Balance;

namespace Zorvel.Content.Tests.Modes;

/// <summary>Notices when a change makes the first levels much easier or harder; tests/Balance tells more.</summary>
public sealed class BalanceTests
{
    private const int Players = 3;
    private const int Levels = 3;

    private static readonly IReadOnlyList<Attempt> Attempts =
        [.. Campaign.PlayMany(PlayerKind.Plain, Players, 1, Levels, cores: Players).SelectMany(static run => run).Where(static attempt => !attempt.IsBoss)];

    [Fact]
    public void The_hero_alone_falls_soon_in_the_first_stage()
    {
        var first = Attempts.Where(static attempt => attempt is { Level: 1, Number: 1 }).ToList();

        Assert.All(first, static attempt => Assert.False(attempt.IsWon));
        Assert.All(first, static attempt => Assert.Equal(1, attempt.Stage));
        Assert.All(first, static attempt => Assert.InRange(attempt.Seconds, 20, 60));
    }

    [Theory]
    [InlineData(1, 2, 4)]
    [InlineData(2, 2, 3)]
    [InlineData(3, 2, 3)]
    public void A_plain_player_wins_a_level_after_a_few_attempts(int level, int earliest, int latest)
    {
        var won = Attempts.Where(attempt => attempt.Level == level && attempt.IsWon).ToList();

        Assert.Equal(Players, won.Count);
        Assert.All(won, attempt => Assert.InRange(attempt.Number, earliest, latest));
        Assert.All(won, static attempt => Assert.InRange(attempt.Seconds, 60, 180));
    }

    [Fact]
    public void A_player_who_uses_all_he_gets_wins_ten_levels_and_their_bosses_after_a_few_attempts_each()
    {
        using var campaign = new Campaign(PlayerKind.Plain, seed: Players);

        var attempts = campaign.Play(1, 10).ToList();

        var wins = attempts.Where(static attempt => attempt.IsWon).ToLookup(static attempt => attempt.IsBoss);
        Assert.Equal(Enumerable.Range(1, 10), wins[false].Select(static win => win.Level));
        Assert.All(wins[false], static win => Assert.InRange(win.Number, 2, 6));
        Assert.InRange(wins[false].Average(static win => win.Number), 2.2, 4);
        Assert.NotEmpty(wins[true]);
        Assert.All(wins[true], static win => Assert.InRange(win.Number, 2, 5));
        Assert.All(attempts.Where(static attempt => attempt.Number > 1), static attempt => Assert.NotEmpty(attempt.Bought));
        Assert.True(attempts[^1].Belongings is { Rarity: > 1.5, Slots: > 4, Workshop: > 1, Backpack: > 50 }, $"{attempts[^1].Belongings}");
        Assert.Empty(campaign.Warnings);
    }

    [Fact]
    public void Every_lost_attempt_buys_something() =>
        Assert.All(Attempts.Where(static attempt => attempt.Number > 1), static attempt => Assert.NotEmpty(attempt.Bought));
}
