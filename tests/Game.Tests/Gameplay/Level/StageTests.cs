using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services;
using Zorvel.Tests.Services;

namespace Zorvel.Tests.Gameplay;

public sealed class StageTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<(long Step, int Kind)> _spawned = [];
    private readonly Enemies _enemies = new();
    private readonly Traveller _tower = new();
    private readonly LevelTimelineHandler _handler;

    public StageTests()
    {
        TestTower.BindServices(_world.Container);
        var updates = new UpdateRunnerService(_world);
        updates.Initialize();
        var camera = new CameraFollowService(StandIn.For<ICameraService>(), _world);
        _world.Scenes.Put(new Node("Tower") { _tower });
        camera.StartCameraFollow(_tower, CancellationToken.None);
        _handler = new LevelTimelineHandler(kind => _spawned.Add((_world.Clock.StepCount, kind)), camera, _enemies, updates, _world, new TestersSettings());
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Enemies_come_at_once_and_then_as_often_as_the_curve_says_but_not_while_it_rests()
    {
        _handler.StartStage(new StageData { SpawnDelay = new Curve { { 0, 2 } }, EnemiesProbability = [0, 1] });
        Play(9);
        Assert.Equal([1, 102, 203, 304, 405], _spawned.Select(spawn => spawn.Step));
        Assert.All(_spawned, static spawn => Assert.Equal(1, spawn.Kind));

        _handler.PauseUpdate();
        _handler.StartStage(new StageData { SpawnDelay = new Curve { { 0, 1 } } });
        Play(3);
        Assert.Equal(5, _spawned.Count);

        _handler.ResumeUpdate();
        _handler.ResumeUpdate();
        Play(0.5f);
        Assert.Equal(6, _spawned.Count);
    }

    [Fact]
    public void A_special_enemy_waits_until_few_of_its_kind_live_and_then_for_its_delay()
    {
        _enemies.Living = [Spawn(3), Spawn(3)];
        _handler.StartStage(new StageData
        {
            SpawnOnlySpecials = true,
            SpecialSpawns = [new SpecialSpawn { SpawnType = SpecialSpawnType.Delay, Index = 3, Delay = 5, MaxCountOnScene = 2 }],
        });
        Play(12);
        Assert.Empty(_spawned);

        _enemies.Living.RemoveAt(0);
        Play(4.9f);
        Assert.Empty(_spawned);
        Play(0.3f);
        Assert.Equal(3, Assert.Single(_spawned).Kind);
    }

    [Fact]
    public void A_special_enemy_waits_once_at_its_place_of_the_road()
    {
        var stage = new StageData
        {
            SpawnOnlySpecials = true,
            SpecialSpawns = [new SpecialSpawn { SpawnType = SpecialSpawnType.Distance, Index = 0, DistanceMin = 10, DistanceMax = 20 }],
        };
        _handler.StartStage(stage);
        _tower.Node.Position = new Vector2(10, 0);
        Play(1);
        Assert.Empty(_spawned);

        _tower.Node.Position = new Vector2(10.01f, 0);
        Play(1);
        Assert.Single(_spawned);

        _handler.StartStage(stage);
        Play(1);
        Assert.Equal(2, _spawned.Count);
    }

    [Fact]
    public void Lost_attempts_change_the_stages_that_they_reached()
    {
        var (plain, first, second) = (new StageData { Distance = 1 }, new StageData { Distance = 2 }, new StageData { Distance = 3 });
        var level = new LevelTimeline
        {
            StageDatas = [plain with { AdditionalStages = [first, second] }, plain with { AdditionalStages = [first] }, plain],
        };
        var tries = new TriesCounterService();
        Assert.Equal([1, 1, 1], Distances());

        tries.AddTriesCount(2);
        Assert.Equal([2, 2, 1], Distances());
        tries.AddTriesCount(0);
        Assert.Equal([3, 2, 1], Distances());
        tries.AddTriesCount(1);
        Assert.Equal([1, 1, 1], Distances());

        tries.AddTriesCount(1);
        tries.Reset();
        Assert.Equal([1, 1, 1], Distances());

        IEnumerable<float> Distances() => level.ForAttempt(tries.GetTryIndex).StageDatas.Select(static stage => stage.Distance);
    }

    private Healthable Spawn(int kind)
    {
        var victim = _world.Container.Spawn<Victim>(Victim.Template);
        victim.Node.Add(new IndexComponent { Index = kind });
        return victim;
    }

    private void Play(float seconds)
    {
        for (var frames = MathF.Round(seconds * 60); frames > 0; frames--)
            _world.Frame();
    }

    private sealed class Traveller : CameraTarget
    {
        public override Vector2 Pos => Node.Position;

        public override float Velocity => 0;
    }

    private sealed class Enemies : BaseEnemiesController
    {
        public List<Healthable> Living { get; set; } = [];

        public override StopData StopObject => default;

        public override Task Start() => Task.CompletedTask;

        public override void Move()
        {
        }

        public override void AttackCheck(IReadOnlyList<Block> blocksList, Healthable towerPlayerOnTower)
        {
        }

        public override IReadOnlyList<Healthable> GetAllEnemiesList() => Living;

        public override void ResetAttack()
        {
        }
    }
}
