using System.Numerics;
using Zorvel.Content.Tests.Modes;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes;

namespace Zorvel.Content.Tests.Buffs;

/// <summary>The first battle of a new game with a tower that stands still, a hero who holds his fire, and enemies where a test puts them.</summary>
internal sealed class BuffBattle : IDisposable
{
    public const float Health = 1e6f;

    public BuffBattle()
    {
        Game.PlayUntil("enters ZorvelGameLoopState");
        Game.Get<EnemyStats>().DebugOverridenHealth = Health;
        Game.Get<IPlayerDebug>().ShotgunEnabled = false;
        Runtime.Player.InitHealth(Health);
        Runtime.Tower.Mover.Stop();
        Game.Play(0.1f);
        Game.Get<EnemiesController>().PauseSpawn();
        Game.Get<EnemiesController>().KillAllEnemies();
    }

    public PlayedGame Game { get; } = new();

    public IZorvelRuntimeService Runtime => Game.Get<IZorvelRuntimeService>();

    public Container Container => Game.Get<Container>();

    /// <summary>A plain walker, so far before the tower.</summary>
    public SimpleEnemy Spawn(float distance)
    {
        var enemies = Game.Get<EnemiesController>();
        var known = enemies.EnemiesList.ToList();
        enemies.SpawnEnemy(0);
        var enemy = enemies.EnemiesList.Except(known).Single();
        enemy.Node.Position = new Vector2(Runtime.Tower.Node.Position.X + distance, enemy.Node.Position.Y);
        return enemy;
    }

    public void Dispose() => Game.Dispose();
}
