using Zorvel.Balance;
using Zorvel.Config;
using Zorvel.Config.Tables;
using Zorvel.Content.Showcases;
using Zorvel.Data;

namespace Zorvel.Content.Tests.Modes;

public sealed class AllLevelsTests
{
    private const int Games = 4;

    [Fact]
    public void A_rich_player_wins_every_level_in_a_true_battle_and_meets_every_kind_without_a_warning()
    {
        using var world = new World(new WorldOptions { Content = typeof(Showcase).Assembly, Scripted = true });
        var assets = new ConfigAssets(new ShippedTables(world));
        var shares = Enumerable.Range(1, assets.Levels.Count).Chunk(assets.Levels.Count / Games + 1);

        var games = shares.AsParallel().AsOrdered().WithDegreeOfParallelism(Games).Select(static levels =>
        {
            using var campaign = new Campaign(PlayerKind.Good with { Habits = Habits.Boosters }, seed: 0)
            {
                Gift = static level => 100 * level * level + 2000, MostAttempts = 1,
            };
            return (Attempts: campaign.Play(levels[0], levels[^1]).ToList(), campaign.Warnings);
        }).ToList();

        var attempts = games.SelectMany(static game => game.Attempts).ToList();
        var met = attempts.SelectMany(static attempt => attempt.Sight.Kinds).ToHashSet();
        Assert.Empty(games.SelectMany(static game => game.Warnings));
        Assert.All(attempts, static attempt => Assert.True(attempt.IsWon, $"{attempt}"));
        Assert.Equal(assets.Levels.Count, attempts.Count);
        Assert.All(assets.Enemies, kind => Assert.Contains(kind.Name, met));
        Assert.Equal([EnemyBehaviourType.None], Enum.GetValues<EnemyBehaviourType>().Except(assets.Enemies.Select(static kind => kind.BehaviourType)));
    }
}
