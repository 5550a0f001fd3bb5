using System.Numerics;
using Zorvel.Content.Tests.Modes;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Tests.Enemies;

public sealed class EnemiesControllerTests : IDisposable
{
    private readonly PlayedGame _game = new();

    private EnemiesController _enemies = null!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void No_more_than_a_hundred_live_at_a_time()
    {
        BeginFight();
        for (var i = 0; i < 120; i++)
            _enemies.SpawnEnemy(0);
        _game.Play(0.05f);

        Assert.Equal(100, _enemies.EnemiesList.Count);
        Assert.Null(_enemies.SpawnEnemyManually(0, Vector2.Zero, 0));

        _enemies.EnemiesList[0].ForceKill();
        Assert.NotNull(_enemies.SpawnEnemyManually(0, Vector2.Zero, 0));
    }

    [Fact]
    public void Lower_enemies_are_drawn_over_higher_ones_of_their_road()
    {
        BeginFight();
        for (var i = 0; i < 12; i++)
            _enemies.SpawnEnemyManually(0, new Vector2(20 + 2 * i, i * 5 % 12), -1);
        _game.Play(0.05f);

        foreach (var road in _enemies.EnemiesList.GroupBy(enemy => enemy.RoadNumber))
        {
            var backToFront = road.OrderBy(enemy => enemy.Node.Need<SortingGroup>().Order).Select(enemy => enemy.Node.Position.Y).ToList();
            Assert.Equal(backToFront.OrderDescending(), backToFront);
        }
    }

    [Fact]
    public void A_nest_that_is_taken_away_wins_no_stage_and_a_stopped_fight_brings_nobody()
    {
        BeginFight();
        _game.Get<LevelProgressService>().ForceInvokePassesDistance();
        Assert.True(_enemies.StopObject.IsExist);

        _enemies.DestroyEnemyTowerIfActivated();
        _game.Play(1);
        Assert.False(_enemies.StopObject.IsExist);
        Assert.DoesNotContain("Stage completed 1", _game.Events);

        _enemies.SpawnEnemy(0);
        _enemies.Stop();
        _enemies.ResumeSpawn();
        _game.Play(5);
        Assert.Empty(_enemies.EnemiesList);
    }

    private void BeginFight()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _enemies = _game.Get<EnemiesController>();
        _enemies.PauseSpawn();
    }
}
