using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes;
using Zorvel.Modes.Classic;

namespace Zorvel.Content.Tests.Enemies;

/// <summary>The first battle of a new game against one kind of enemy: the tower rolls, stands everything and holds its fire.</summary>
internal sealed class Arena : IDisposable
{
    private const float Health = 1e6f;

    public Arena(string kind, int blocks = 2)
    {
        Game.PlayUntil("enters ZorvelGameLoopState");
        Game.Get<IPlayerDebug>().ShotgunEnabled = false;
        Game.Play(0.1f);
        Enemies.PauseSpawn();
        Enemies.KillAllEnemies();
        Enemies.CanSpawnCurrencyAfterKill = false;
        for (var i = 0; i < blocks; i++)
            Game.Get<TowerBlocksService>().AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
        Invite(Game.Get<ConfigAssets>().Enemies.Single(known => known.Name == kind));
        Game.Play(2.5f);
        foreach (var target in Targets)
        {
            target.InitHealth(Health);
            target.DamageComponent.OnDamageTaken += _ => Hits.Add(target);
        }
    }

    public PlayedGame Game { get; } = new();

    /// <summary>Who was hit, each time.</summary>
    public List<Healthable> Hits { get; } = [];

    public EnemiesController Enemies => Game.Get<EnemiesController>();

    public Tower Tower => Runtime.Tower;

    /// <summary>The blocks from below, then the hero.</summary>
    public Healthable[] Targets => [.. Tower.Blocks.List, Runtime.Player];

    private IZorvelMainRuntimeService Runtime => Game.Get<IZorvelMainRuntimeService>();

    public SimpleEnemy Spawn()
    {
        Enemies.SpawnEnemy(0);
        return Enemies.EnemiesList[^1];
    }

    public float DistanceOf(SimpleEnemy enemy) => enemy.Node.Position.X - Tower.Node.Position.X;

    public int Count(string happening) => Game.Events.Count(text => text.EndsWith(happening));

    /// <summary>Those that are awake.</summary>
    public List<T> All<T>() => [.. Game.World.Scenes.AllComponents(includeInactive: false).OfType<T>()];

    public void PlayUntil(Func<bool> holds, string what, float seconds = 10)
    {
        for (var frames = (int)(seconds / Clock.FrameLength); !holds(); frames--)
        {
            Assert.True(frames > 0, $"In vain: {what}. Last: {string.Join("; ", Game.Events.TakeLast(5))}");
            Game.World.Frame();
        }
    }

    public void Dispose() => Game.Dispose();

    private void Invite(EnemyConfig kind)
    {
        var (level, kinds) = (Runtime.LevelConfig, new[] { kind }.WithAllTheyBring());
        Runtime.LevelConfig = new ZorvelLevelConfig
        {
            Name = level.Name, World = level.World, LevelView = level.LevelView, LevelTimeline = level.LevelTimeline,
            RoadmapConfig = level.RoadmapConfig, SimpleEnemiesList = kinds,
        };
        var loading = Task.WhenAll(kinds.SelectMany(static known => known.AllLooks).Select(static look => look.Load()));
        PlayUntil(() => loading.IsCompletedSuccessfully, "the looks load");
        Game.Get<IBulletsPoolService>().Initialize(kinds);
    }
}
