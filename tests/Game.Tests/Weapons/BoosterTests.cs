/*
 * Checks what a booster changes on a weapon while it runs and what comes back afterwards.
 * WeaponBench builds the weapons and plays the time. Activate is not awaited: it goes on while
 * Play advances, so each check depends on the sum of the times played since the activation.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Tests.Weapons;

public sealed class BoosterTests : IDisposable
{
    private readonly WeaponBench _bench = new();

    public void Dispose() => _bench.Dispose();

    [Fact]
    public void FlameReachesFartherWithTheBoostersDamageAndThenPauses()
    {
        // At least 25 boosted hits of 50 make 1250 damage, so the health is set far above that to
        // keep the victims alive.
        var near = _bench.Victim(1, health: 10000);
        var far = _bench.Victim(6, health: 10000);
        List<DamageData> hits = [];
        // The far victim is out of reach of the plain flame, so its hits all come from the
        // booster.
        far.DamageComponent.OnDamageTaken += hits.Add;
        var weapon = _bench.Make(parts => new FlameThrowerWeapon { SmoothRotation = parts.Rotation, BoosterTarget = parts.BoosterTarget });
        var box = weapon.Get<AreaWeaponCollider>()!;
        weapon.StartAttackFlow();
        _bench.Play(0.5f);
        Assert.Empty(hits);

        weapon.BoosterComponent.Activate(BoosterType.FlamethrowerBoost).Forget();
        _bench.Play(0.9f);
        Assert.Equal(9, box.ColliderSize.X);
        Assert.All(hits, hit => Assert.Equal((50, BoosterType.FlamethrowerBoost), (hit.Damage, (hit as BoosterDamageData)?.BoosterType)));
        // Assert.All also passes on an empty list; this range proves that there were hits.
        Assert.InRange(hits.Count, 25, 29);

        // 1.1 seconds after the activation, box and power have their old values again.
        _bench.Play(0.2f);
        Assert.Equal((new Vector2(2, 1), 10), (box.ColliderSize, weapon.CurrentAttackPower));
        var health = near.HealthComponent.Health.Value;
        _bench.Play(0.6f);
        // Until 1.7 seconds the weapon pauses and even the near victim is spared; by 2.4 seconds
        // it is hurt again.
        Assert.Equal(health, near.HealthComponent.Health.Value);
        _bench.Play(0.7f);
        Assert.True(near.HealthComponent.Health.Value < health);
    }

    [Fact]
    public void MachineGunHoldsItsOwnFireAndAimsWhereTheBoosterSweeps()
    {
        var weapon = MachineGun();
        weapon.StartAttackFlow();
        _bench.Play(0.1f);
        weapon.BoosterComponent.Activate(BoosterType.MachineGunBoost).Forget();
        Assert.False(weapon.Bullets.Enabled);
        // With no targets on offer, the angle of 90 can only come from the booster's sweep.
        _bench.Play(0.5f, () => weapon.UpdateAvailableTargets([]));
        Assert.Equal((90, 1), (weapon.SmoothRotation.Node.Rotation, weapon.WeaponRandomSpeed));
        _bench.Play(0.6f);
        // Still held back after 1.1 seconds, and free again by 2.3.
        Assert.False(weapon.Bullets.Enabled);
        _bench.Play(1.2f);
        Assert.True(weapon.Bullets.Enabled);
    }

    [Fact]
    public void OnlyTheBulletThatHadLeftFliesOnAfterTheBattle()
    {
        var weapon = MachineGun();
        var victim = _bench.Victim(3);
        weapon.StartAttackFlow();
        weapon.BoosterComponent.Activate(BoosterType.MachineGunBoost).Forget();
        // The battle ends before any time is played, so one bullet of 10 is all that hits in four
        // seconds: 1000 - 10 = 990.
        weapon.OnGameFinished();
        _bench.Play(4, () => weapon.UpdateAvailableTargets([victim]));
        Assert.Equal((990, 0), (victim.HealthComponent.Health.Value, weapon.SmoothRotation.Node.Rotation));
    }

    private MachineGunWeapon MachineGun() => _bench.Make(parts =>
    {
        var bullets = new BulletsHolder { BulletTemplate = WeaponBench.Bullet, BulletPoint = parts.Aim, Speed = 20, Enabled = false };
        parts.Root.Add(bullets);
        return new MachineGunWeapon { Bullets = bullets, SmoothRotation = parts.Rotation, BoosterTarget = parts.BoosterTarget };
    });
}
