using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Tests.Weapons;

public sealed class BlowTests : IDisposable
{
    private readonly WeaponBench _bench = new();

    public void Dispose() => _bench.Dispose();

    [Theory]
    [InlineData(10, 0, false)]
    [InlineData(0, 1, true)]
    public void HitsEnemiesAroundItAndPushesForAMoment(float damage, float push, bool moves)
    {
        var (near, far) = (Enemy(1), Enemy(4));
        var attack = new CircleCollider { IsTrigger = true };
        var pushed = new CircleCollider { IsTrigger = true };
        var effector = new AreaForce();
        var blow = new Blow { AttackCollider = attack, PushCollider = pushed, PushEffector = effector };
        _bench.World.Scenes.Put(new Node("Blow") { attack, blow, new Node("Push") { pushed, effector }.Asleep() });

        blow.Init(new DamageData(damage, DamageType.AOE), push, 0.8f, 1.5f);
        Assert.Equal((1000 - damage, 1000), (near.HealthComponent.Health.Value, far.HealthComponent.Health.Value));
        _bench.Play(0.3f);
        Assert.Equal((moves, false), (near.Node.Position.X > 1.01f, effector.Node.IsActive));
        _bench.Play(1.8f);
        Assert.True(blow.IsGone);
    }

    private Gameplay.Victim Enemy(float x)
    {
        var enemy = _bench.Victim(x);
        enemy.Node.Tag = PlayerTags.Enemy;
        enemy.Node.Add(new Body { GravityScale = 0, Mass = 50 });
        return enemy;
    }
}
