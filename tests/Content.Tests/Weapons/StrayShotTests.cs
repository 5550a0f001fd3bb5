/*
 * Uses a BuffBattle to check two cases of late bullets. One is fired in the name of a gun whose
 * block is already destroyed, the other kind is still flying when the level is cleaned.
 */
using System.Numerics;
using Zorvel.Content.Tests.Buffs;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes;

namespace Zorvel.Content.Tests.Weapons;

/// <summary>Shots that are still in the air when their gun or their level goes.</summary>
public sealed class StrayShotTests : IDisposable
{
    private readonly BuffBattle _battle = new();

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void The_bullet_of_a_lost_gun_hurts_without_its_buffs()
    {
        var gun = (MachineGunWeapon)_battle.Arm(WeaponType.MachineGun, (BuffType.burningEffect, new FlameThrowerBurningData(2, 3, 1)));
        // The gun goes with its block, but the test keeps its reference to start a bullet from it.
        _battle.Level.Tower.Blocks.List[^1].ForceKill();
        _battle.Game.Play(1);
        var enemy = _battle.Spawn(8);
        _battle.Game.Play(0.1f);

        var bullet = _battle.Game.Get<IBulletsService>().Get(gun.Bullets.BulletTemplate);
        // Placed in the enemy's centre, the bullet hits at once and needs no aim.
        bullet.Node.Position = enemy.DamageColliderComponent.Center;
        bullet.Init(gun, 1, Vector2.UnitX, null, new DamageData(10, DamageType.None));
        _battle.Game.Play(0.1f);

        Assert.Equal(10, enemy.HealthComponent.CurrentFullHealth - enemy.HealthComponent.Health);
        // Plain damage of 10 and no damage over time: the burning buff went with the gun.
        Assert.Null(enemy.Get<TakeDamageByTimeComponent>());
    }

    [Fact]
    public void No_shot_flies_on_into_the_next_attempt()
    {
        _battle.Arm(WeaponType.MachineGun);
        _battle.Game.Play(0.3f);
        Assert.NotEmpty(Shots());

        _battle.Game.Get<LevelCleaner>().Clean(unload: false);

        // No frame is played in between, so Clean itself must have taken the bullets away.
        Assert.Empty(Shots());
    }

    private List<BaseBullet> Shots() => [.. _battle.Game.World.Scenes.FindAll<BaseBullet>(includeInactive: false)];
}
