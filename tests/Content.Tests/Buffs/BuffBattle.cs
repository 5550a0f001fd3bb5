using System.Numerics;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Tests.Buffs;

/// <summary>The first battle of a new game with a tower that stands still, a hero who holds his fire, and enemies where a test puts them.</summary>
internal sealed class BuffBattle : IDisposable
{
    public const float Health = 1e6f;

    public BuffBattle()
    {
        Game.PlayUntil("enters ZorvelGameLoopState");
        Game.Get<EnemyStats>().DebugOverridenHealth = Health;
        Game.Get<PlayerDebug>().ShotgunEnabled = false;
        Level.Player.InitHealth(Health);
        Level.Tower.Mover.Stop();
        Game.Play(0.1f);
        Game.Get<EnemiesController>().PauseSpawn();
        Game.Get<EnemiesController>().KillAllEnemies();
    }

    public PlayedGame Game { get; } = new();

    public BuiltLevel Level => Game.Level;

    public Container Container => Game.Get<Container>();

    /// <summary>A plain walker, so far before the tower.</summary>
    public SimpleEnemy Spawn(float distance)
    {
        var enemies = Game.Get<EnemiesController>();
        var known = enemies.EnemiesList.ToList();
        enemies.SpawnEnemy(0);
        var enemy = enemies.EnemiesList.Except(known).Single();
        enemy.Node.Position = new Vector2(Level.Tower.Node.Position.X + distance, enemy.Node.Position.Y);
        return enemy;
    }

    /// <summary>Puts a weapon on a new block, with buffs at their first level or with other numbers, and lets it fire.</summary>
    public BlockWeapon Arm(WeaponType weaponType, params (BuffType Type, BuffData? Data)[] buffs)
    {
        Game.Get<TowerBlocksService>().AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
        var block = Level.Tower.Blocks.List[^1];
        block.InitHealth(Health);
        Game.Get<WeaponService>().CreateNewWeapon(block, weaponType);
        foreach (var (type, data) in buffs)
        {
            var config = new BuffConfig
            {
                WeaponType = weaponType, BuffType = type, Icon = "", Description = "", BuffData = [data ?? Game.Buff(weaponType, type).Data],
            };
            Game.Get<BuffToWeaponResolver>().Process(new BuffInstance(config, 0));
        }
        Level.Tower.Blocks.OnGameStarted();
        Level.Tower.Blocks.StartAttackFlow();
        return block.CurrentWeapon!;
    }

    public void Dispose() => Game.Dispose();
}
