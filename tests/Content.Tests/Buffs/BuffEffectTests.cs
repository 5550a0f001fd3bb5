using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Tests.Buffs;

public sealed class BuffEffectTests : IDisposable
{
    private readonly BuffBattle _battle = new();

    public void Dispose() => _battle.Dispose();

    [Theory]
    [InlineData(WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun)]
    [InlineData(WeaponType.Boomerang, WeaponType.Laser, WeaponType.Rocket)]
    [InlineData(WeaponType.Shocker, WeaponType.CryoFlame, WeaponType.PlasmaGun)]
    public void All_buffs_of_the_table_level_up_and_fight_together(params WeaponType[] kinds)
    {
        var weapons = kinds.Select(kind => _battle.Arm(kind)).ToList();
        var buffs = _battle.Game.Get<ConfigAssets>().Buffs.Buffs.Where(buff => kinds.Contains(buff.WeaponType)).ToList();
        foreach (var buff in buffs)
        {
            _battle.Game.Get<IBuffService>().AddBuff(new BuffInstance(buff, 0));
            _battle.Game.Get<IBuffService>().AddBuff(new BuffInstance(buff, buff.MaxLvlIndex));
        }
        var enemies = Enumerable.Range(2, 7).Select(distance => _battle.Spawn(distance)).ToList();
        enemies.ForEach(enemy => enemy.InitHealth(1500));

        Play(3);
        weapons.ForEach(Boost);
        Play(6);

        Assert.Empty(_battle.Game.Errors);
        Assert.Contains(enemies, enemy => !enemy.HealthComponent.IsAlive);
        Assert.All(weapons, weapon => Assert.Equal(
            buffs.Count(buff => buff.WeaponType == weapon.WeaponType && buff.BuffType != BuffType.boosterPrice), weapon.BuffHolder.Buffs.Count));
    }

    [Fact]
    public void Extra_saws_stun_like_the_first()
    {
        var saw = _battle.Arm(WeaponType.Saw, (BuffType.SawStun, new StunBuffData(0, 1, 0.1f)), (BuffType.addSawBooster, new ExtraBulletBuffData(2, 50)));
        Play(1);
        var hits = HitsOn(Standing(5));
        var damage = saw.BoosterComponent.GetAttackPower(BoosterType.SawBoost);

        Boost(saw);
        Play(3);

        Assert.Equal([damage, damage / 2, damage / 2], hits.Select(hit => hit.Damage));
        Assert.Equal(3, _battle.Game.Events.Count(happened => happened.EndsWith("stunned")));
    }

    [Fact]
    public void Fire_burns_on_with_the_attack_of_the_hero_and_goes_out()
    {
        var enemy = Standing(12);
        var hits = HitsOn(enemy);
        var weapon = _battle.Arm(WeaponType.Saw, (BuffType.burningEffect, new FlameThrowerBurningData(2, 3, 1)));

        weapon.BuffHolder.ApplyBuffToEnemy(enemy);
        Play(1.5f);
        weapon.BuffHolder.ApplyBuffToEnemy(enemy);
        Play(2.9f);
        Assert.NotNull(enemy.Node.GetInChildren<DamageEffectTemplate>());
        Play(2);

        Assert.Equal(Enumerable.Repeat(2 * _battle.Level.Player.PlayerWeapon.CurrentAttackPower, 5), hits.Select(hit => hit.Damage));
        Assert.Null(enemy.Node.GetInChildren<DamageEffectTemplate>());
    }

    [Fact]
    public void The_latest_slow_counts_and_stays()
    {
        var enemy = Standing(14);
        var speed = enemy.Mover.SpeedLimit.Value;
        var cryo = _battle.Arm(WeaponType.CryoFlame, (BuffType.cryoFlameSlow, new CryoFlameSlowData(0.7f)));
        var saw = _battle.Arm(WeaponType.Saw, (BuffType.cryoFlameSlow, new CryoFlameSlowData(0.4f)));

        foreach (var weapon in new[] { cryo, saw, cryo, cryo })
            weapon.BuffHolder.ApplyBuffToEnemy(enemy);
        Play(5);

        Assert.Equal(speed * 0.7f, enemy.Mover.SpeedLimit.Value);
    }

    [Fact]
    public void A_marked_enemy_bursts_with_a_part_of_its_health_on_those_near_it()
    {
        var (marked, near, far) = (Standing(8), HitsOn(Standing(9.5f)), HitsOn(Standing(13)));
        var weapon = _battle.Arm(WeaponType.Boomerang, (BuffType.laserExplosionAfterDeath, new LaserExplosionData(2, 0.25f, 1)));
        Play(0.1f);

        weapon.BuffHolder.ApplyBuffToEnemy(marked);
        weapon.BuffHolder.ApplyBuffToEnemy(marked);
        marked.ForceKill();
        Play(3);

        Assert.Equal(marked.HealthComponent.CurrentFullHealth / 4, Assert.Single(near).Damage);
        Assert.Empty(far);
    }

    [Fact]
    public void The_beam_jumps_on_to_so_many_others()
    {
        var hits = new[] { 3.5f, 5, 6.5f, 8 }.Select(distance => HitsOn(Standing(distance))).ToList();
        var laser = _battle.Arm(WeaponType.Laser, (BuffType.laserAdditionalBullet, new LaserAdditionalBulletBuffData(2, 0.5f)));

        for (var frame = 0; frame < 300 && hits.All(list => list.Count < 10); frame++)
            _battle.Game.World.Frame();

        var chained = hits.FindAll(list => list.Exists(hit => hit is BuffDamageData));
        Assert.Equal(2, chained.Count);
        Assert.All(chained.SelectMany(list => list), hit => Assert.Equal(laser.CurrentAttackPower / 2, hit.Damage));
    }

    [Theory]
    [InlineData(WeaponType.FlameThrower)]
    [InlineData(WeaponType.CryoFlame)]
    public void A_wider_jet_grows_from_the_mouth_and_only_once(WeaponType kind)
    {
        var plain = _battle.Arm(kind).Node.Need<AreaWeaponCollider>().AttackCollider.Size;
        var wider = (BuffType.attackRadius, new SingleValueBuffData(1.5f));

        var box = _battle.Arm(kind, wider, wider).Node.Need<AreaWeaponCollider>().AttackCollider;

        Assert.Equal(plain * 1.5f, box.Size);
        Assert.Equal(0, box.Offset.X - box.Size.X / 2, 0.001f);
    }

    [Fact]
    public void An_explosion_grows_with_the_blast_up_to_a_half_and_shrinks_again_in_the_pool()
    {
        var launcher = (RocketWeapon)_battle.Arm(WeaponType.Rocket);
        launcher.EndAttackFlow();
        var enemy = Standing(6);
        var hits = HitsOn(enemy);

        Assert.Equal([1.3f, 1.5f, 1], [SizeOfBlast(1.3f), SizeOfBlast(2), SizeOfBlast(1)], (a, b) => MathF.Abs(a - b) < 0.001f);

        float SizeOfBlast(float radius)
        {
            Play(4);
            hits.Clear();
            launcher.RocketStats.ChangeRadius(radius);
            launcher.SpawnRocket(enemy);
            for (var frame = 0; frame < 300 && hits.Count == 0; frame++)
                _battle.Game.World.Frame();
            var blast = _battle.Game.Panel<EffectParticleSizeComponent>();
            return blast.ResizableParticles[0].Size.Max / blast.DefaultSizes[0];
        }
    }

    [Fact]
    public void The_preview_of_an_evolution_promises_what_it_brings()
    {
        var (weapons, laser) = (_battle.Game.Get<WeaponWorth>(), _battle.Arm(WeaponType.Laser));
        var block = _battle.Level.Tower.Blocks.List[^1];
        _battle.Game.Get<IBuffService>().AddBuff(_battle.Game.Buff(WeaponType.Laser, BuffType.damage));
        var promised = weapons.GetNextLvlAttackPower(laser);

        for (var step = 0; step < 6; step++)
            _battle.Game.Get<IWeaponInteractionSystem>().UpgradeWeapon(block);

        Assert.Equal(promised, weapons.GetRealAttackPowerByWeapon(block.CurrentWeapon!));
    }

    [Fact]
    public void Better_ice_melts_the_old_one()
    {
        var enemy = Standing(14);
        var cryo = _battle.Arm(WeaponType.CryoFlame, (BuffType.cryoFlameTotalFreeze, new CryoFlameTotalFreezeData(1, 60, "")));
        cryo.BuffHolder.ApplyBuffToEnemy(enemy);
        Play(2);
        Assert.True(enemy.HealthView.IsFrozen);

        _battle.Game.Get<IBuffService>().AddBuff(_battle.Game.Buff(WeaponType.CryoFlame, BuffType.cryoFlameTotalFreeze, 1));
        Play(0.1f);

        Assert.False(enemy.HealthView.IsFrozen);
    }

    private static List<DamageData> HitsOn(Healthable enemy)
    {
        var hits = new List<DamageData>();
        enemy.DamageComponent.OnDamageTaken += hits.Add;
        return hits;
    }

    private SimpleEnemy Standing(float distance)
    {
        var enemy = _battle.Spawn(distance);
        enemy.Mover.Body.Freeze = Freeze.X | Freeze.Rotation;
        return enemy;
    }

    private void Boost(BlockWeapon weapon) => _battle.Game.Get<IBoosterService>().ActivateBooster(weapon.BoosterType).Forget();

    private void Play(float seconds) => _battle.Game.Play(seconds);
}
