using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Tests.Gameplay;

public sealed class ObserverTests : IDisposable
{
    private readonly World _world = new();
    private readonly ZorvelRuntimeService _level = new();
    private readonly Enemies _enemies = new();

    public ObserverTests()
    {
        TestTower.BindServices(_world.Container, _level);
        _level.LevelIfBuilt = TestTower.Under(TestTower.Make(_world.Container));
        _level.CurrentEnemiesController = _enemies;
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Enemies_attack_about_twenty_one_times_a_second_of_game_time_until_they_are_stopped()
    {
        var observer = new EnemiesAttackObserver(_level, _world);
        observer.Start();
        _world.Clock.Scale = 2;
        Play(60, observer.Update);
        Assert.InRange(_enemies.Attacks, 41, 42);

        observer.Stop();
        Play(60, observer.Update);
        Assert.InRange(_enemies.Attacks, 41, 42);
        Assert.Equal(1, _enemies.Resets);
    }

    [Fact]
    public void Drawing_orders_are_refreshed_once_a_frame_however_often_that_was_started()
    {
        var observer = new SortingOrdersObserver(_level, _world);
        observer.Start(CancellationToken.None);
        observer.Start(CancellationToken.None);
        Play(2);
        var before = _enemies.Sorted;
        Play(10);
        Assert.Equal(10, _enemies.Sorted - before);

        observer.Stop();
        Play(10);
        Assert.Equal(10, _enemies.Sorted - before);
    }

    private void Play(int frames, Action? update = null)
    {
        for (; frames > 0; frames--)
        {
            _world.Frame();
            update?.Invoke();
        }
    }

    private sealed class Enemies : BaseEnemiesController
    {
        public int Attacks { get; private set; }
        public int Resets { get; private set; }
        public int Sorted { get; private set; }

        public override StopData StopObject => default;

        public override Task Start() => Task.CompletedTask;

        public override void Move()
        {
        }

        public override void AttackCheck(IReadOnlyList<Block> blocksList, Healthable towerPlayerOnTower) => Attacks++;

        public override IReadOnlyList<Healthable> GetAllEnemiesList() => [];

        public override void ResetAttack() => Resets++;

        public override void SetSortingOrder() => Sorted++;
    }
}
