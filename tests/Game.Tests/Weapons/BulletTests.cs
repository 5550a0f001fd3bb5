/*
 * Checks a bullet's way from the pool to its hit and back. The constructor warms the pool up with
 * two bullets. Fire takes one, places it and sends it along X at speed 20 with 10 damage. Victims'
 * health and the bullet's active state then show what became of it.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Tests.Weapons;

public sealed class BulletTests : IDisposable
{
    private readonly WeaponBench _bench = new();
    private readonly IBulletsService _bullets;

    public BulletTests()
    {
        _bullets = _bench.World.Container.Resolve<IBulletsService>();
        _bullets.WarmUp(WeaponBench.Bullet, 2);
    }

    public void Dispose() => _bench.Dispose();

    /// <summary>It is back among the unused ones then, so a push or a lifetime would be felt by the next shot.</summary>
    [Fact]
    public void ABulletThatHitsAtTheMuzzleIsNotSentOff()
    {
        // Standing at the muzzle, it is hit within Init, before any time is played.
        var victim = _bench.Victim(0);
        var bullet = Fire(Vector2.Zero);
        Assert.Equal((990, false, Vector2.Zero), (victim.HealthComponent.Health.Value, bullet.Node.IsActive, bullet.Get<Body>()!.Velocity));
    }

    [Fact]
    public void ABulletHitsOneEnemyAndReturnsToItsPool()
    {
        var (first, second) = (_bench.Victim(3), _bench.Victim(4.2f));
        var bullet = Fire(Vector2.Zero);
        // 0.4 seconds at speed 20 would reach 8, past both victims, so the second one's full
        // health shows that the first stopped the bullet.
        _bench.Play(0.4f);
        Assert.Equal((990, 1000, false), (first.HealthComponent.Health.Value, second.HealthComponent.Health.Value, bullet.Node.IsActive));
        // Fired again at height 9 it meets nobody, and has to go back by itself within 0.6
        // seconds.
        Assert.Same(bullet, Fire(new Vector2(0, 9)));
        _bench.Play(0.6f);
        Assert.False(bullet.Node.IsActive);
    }

    /// <summary>
    /// The upper road lets the shot through when turned by 20 degrees but stops it at 40; the other
    /// two stop it even when level.
    /// </summary>
    [Theory]
    [InlineData(PlayerTags.BottomRoad, 0, false)]
    [InlineData(PlayerTags.MiddleRoad, 0, false)]
    [InlineData(PlayerTags.UpperRoad, 20, true)]
    [InlineData(PlayerTags.UpperRoad, 40, false)]
    public void OnlyTheUpperRoadIsPassedByFlatShots(string tag, float angle, bool isPassed)
    {
        _bench.World.Scenes.Put(new Node("Road") { new BoxCollider() }.At(2, 0).OnLayer(PlayerLayers.Road1).Tagged(tag).Turned(angle));
        var bullet = Fire(Vector2.Zero);
        _bench.Play(0.3f);
        Assert.Equal(isPassed, bullet.Node.IsActive);
    }

    [Fact]
    public void SeveralBulletsLeaveBesideEachOther()
    {
        List<float> heights = [];
        var muzzle = _bench.World.Scenes.Spawn("Muzzle");
        var data = new BulletShootingMechanismData(
            () => _bullets.Get(WeaponBench.Bullet), muzzle, 20, 5, null, static () => new DamageData(1, DamageType.None), null, null);
        var mechanism = new MultipleBulletsShootingMechanism(data, 3);
        mechanism.StartAttackFlow();
        // One update sends off all three bullets.
        mechanism.Update();
        // Unused bullets of the pool are inactive and so are not counted.
        foreach (var bullet in _bench.World.Scenes.FindAll<Bullet>(includeInactive: false))
            heights.Add(MathF.Round(bullet.Node.Position.Y, 3));
        // Neighbours are 0.2 apart around the muzzle's height. Rounding above removes float noise,
        // and sorting makes the order of the search irrelevant.
        Assert.Equal([-0.2f, 0, 0.2f], heights.Order());
    }

    private BaseBullet Fire(Vector2 from)
    {
        var bullet = _bullets.Get(WeaponBench.Bullet);
        // The position must be set before Init, which can already hit something on the spot.
        bullet.Node.Position = from;
        bullet.Init(null, 20, Vector2.UnitX, null, new DamageData(10, DamageType.None));
        return bullet;
    }
}
