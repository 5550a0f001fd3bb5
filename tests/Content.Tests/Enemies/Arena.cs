/*
 * Sets up a real game as a controlled fight: no spawning by itself, no shots from the hero, chosen
 * enemies and a tower too healthy to fall by their attacks. The constructor waits for the game
 * loop, clears the road, swaps the level's enemies through Invite and builds the tower through
 * Stack. Tests then call Spawn and PlayUntil, and read Hits or the game's events. Dispose fails
 * the test if the game complained.
 */
using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Tests.Enemies;

/// <summary>The first battle of a new game against chosen kinds of enemy: a tower of two blocks rolls, stands everything and holds its fire.</summary>
internal sealed class Arena : IDisposable
{
    /// <summary>
    /// Also the mark by which Stack knows whom it has prepared.
    /// </summary>
    private const float Health = 1e6f;

    /// <param name="kinds">None for all.</param>
    public Arena(params string[] kinds)
    {
        Game.PlayUntil("enters ZorvelGameLoopState");
        Game.Get<PlayerDebug>().ShotgunEnabled = false;
        Game.Play(0.1f);
        Enemies.PauseSpawn();
        Enemies.KillAllEnemies();
        Enemies.CanSpawnCurrencyAfterKill = false;
        Invite(kinds);
        Stack(2);
    }

    public PlayedGame Game { get; } = new();

    /// <summary>Who was hit, each time.</summary>
    public List<Healthable> Hits { get; } = [];

    public EnemiesController Enemies => Game.Get<EnemiesController>();

    public IReadOnlyList<EnemyConfig> Kinds => Level.LevelConfig.SimpleEnemiesList;

    public Tower Tower => Level.Tower;

    /// <summary>The blocks from below, then the hero.</summary>
    public Healthable[] Targets => [.. Tower.Blocks.List, Level.Player];

    private BuiltLevel Level => Game.Level;

    /// <summary>Makes these kinds those of the running level.</summary>
    public void Invite(params string[] names)
    {
        // The names only filter the configured list, so the order in which they are passed does
        // not set the indexes for Spawn. Kinds that others bring are added, so the list can be
        // longer than the names.
        var kinds = Game.Get<ConfigAssets>().Enemies.Where(known => names.Length == 0 || names.Contains(known.Name)).WithAllTheyBring();
        var config = Level.LevelConfig;
        var level = Game.Get<ZorvelRuntimeService>().LevelIfBuilt = Level with
        {
            LevelConfig = new LevelConfig
            {
                Name = config.Name, World = config.World, LevelView = config.LevelView, LevelTimeline = config.LevelTimeline,
                RoadmapConfig = config.RoadmapConfig, TowerConfig = config.TowerConfig, SimpleEnemiesList = kinds,
            },
        };
        Enemies.SetLevel(level);
        var loading = Task.WhenAll(kinds.SelectMany(static known => known.AllLooks).Select(static look => look.Load()));
        // A failed load never counts as success, so it ends in this message after the time limit.
        PlayUntil(() => loading.IsCompletedSuccessfully, "the looks load");
        Game.Get<IBulletsPoolService>().Initialize(kinds);
    }

    /// <summary>Puts more blocks on the tower.</summary>
    public void Stack(int blocks)
    {
        for (var i = 0; i < blocks; i++)
            Game.Get<TowerBlocksService>().AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
        Game.Play(2.5f);
        // The hero first: the blocks' health follows his.
        foreach (var target in Enumerable.Reverse(Targets).Where(static target => target.HealthComponent.Health.Value < Health))
        {
            target.InitHealth(Health);
            target.DamageComponent.OnDamageTaken += _ => Hits.Add(target);
        }
    }

    public SimpleEnemy Spawn(int kind = 0)
    {
        Enemies.SpawnEnemy(kind);
        return Enemies.EnemiesList[^1];
    }

    public float DistanceOf(SimpleEnemy enemy) => enemy.Node.Position.X - Tower.Node.Position.X;

    public int Count(string happening) => Game.Events.Count(text => text.EndsWith(happening));

    public void PlayUntil(Func<bool> holds, string what, float seconds = 10)
    {
        // The condition is tested before each frame, so one that already holds costs no time. The
        // limit is counted in game frames, not by the wall clock.
        for (var frames = (int)(seconds / Clock.FrameLength); !holds(); frames--)
        {
            Assert.True(frames > 0, $"In vain: {what}. Last: {string.Join("; ", Game.Events.TakeLast(5))}");
            Game.World.Frame();
        }
    }

    public void Dispose()
    {
        // Copied before the game is disposed, and checked last, so that the game is released even
        // when the check fails.
        string[] complaints = [.. Game.Complaints];
        Game.Dispose();
        Assert.Empty(complaints);
    }
}
