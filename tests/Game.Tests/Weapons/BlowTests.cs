/*
 * Checks a pooled blow that damages enemies around it, pushes them for a moment and then returns
 * to its pool. Build assembles it with the push parts on a sleeping child, and Enemy makes victims
 * with a body that can be pushed. The blow is used once before the measured use, so leftovers of
 * the first would show in the second.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Tests.Weapons;

public sealed class BlowTests : IDisposable
{
    private readonly WeaponBench _bench = new();

    public void Dispose() => _bench.Dispose();

    [Theory]
    [InlineData(10, 0, false)]
    [InlineData(0, 1, true)]
    public void AlsoAUsedOneHitsEnemiesAroundItAndPushesForAMoment(float damage, float push, bool moves)
    {
        var (near, far) = (Enemy(1), Enemy(4));
        var (bullets, template) = (_bench.World.Container.Resolve<IBulletsService>(), new Template("Blow", Build));
        // At x = 30 the first use is out of reach of both enemies.
        var blow = bullets.Get<Blow>(template, new Vector2(30, 0));
        blow.Init(new DamageData());
        _bench.Play(2.1f);
        Assert.Same(blow, bullets.Get<Blow>(template, Vector2.Zero));

        blow.Init(new DamageData(damage, DamageType.AOE), push, 0.8f, 1.5f);
        // No time was played since Init, so the damage is dealt within it, and only to the enemy
        // at 1.
        Assert.Equal((1000 - damage, 1000), (near.HealthComponent.Health.Value, far.HealthComponent.Health.Value));
        _bench.Play(0.3f);
        // After 0.3 seconds the push is over in both cases, though the blow itself stays longer.
        Assert.Equal((moves, false), (near.Node.Position.X > 1.01f, blow.PushEffector.Node.IsActive));
        _bench.Play(1.8f);
        Assert.False(blow.Node.IsActive);
    }

    private static Node Build()
    {
        var (attack, pushed, effector) = (new CircleCollider { IsTrigger = true }, new CircleCollider { IsTrigger = true }, new AreaForce());
        return new Node
        {
            attack,
            new Blow { AttackCollider = attack, PushCollider = pushed, PushEffector = effector },
            new Node("Push") { pushed, effector }.Asleep(),
        };
    }

    private Gameplay.Victim Enemy(float x)
    {
        var enemy = _bench.Victim(x);
        enemy.Node.Tag = PlayerTags.Enemy;
        // Without gravity the enemy does not fall while the push is measured.
        enemy.Node.Add(new Body { GravityScale = 0, Mass = 50 });
        return enemy;
    }
}
