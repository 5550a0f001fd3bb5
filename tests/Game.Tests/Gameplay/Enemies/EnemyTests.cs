using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Tests.Gameplay;

public sealed class EnemyTests : IDisposable
{
    private readonly World _world = new();
    private readonly SimpleEnemy _enemy;
    private readonly Victim _shield;

    public EnemyTests()
    {
        _world.Container.BindInstance(new QuietAudio());
        _world.Container.BindInstance(new NoEffects());
        _enemy = _world.Container.Spawn<SimpleEnemy>(new Template("Enemy", BuildEnemy));
        _enemy.EnemyConfig = new EnemyConfig
        {
            EnemyPrefab = new(new("")), EnemyParameters = new() { LinkedHealthTransferPercent = 30 },
        };
        _enemy.InitHealth(1000);
        _shield = _world.Container.Spawn<Victim>(Victim.Template, position: new Vector2(50, 0));
        _shield.InitHealth(100);
        _enemy.LinkedHealthable = _shield;
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_shield_takes_its_share_of_direct_hits_and_keeps_blasts_off_until_it_breaks()
    {
        _enemy.TakeDamage(new DamageData(100, DamageType.DirectHit));
        Assert.Equal((930, 70), (_enemy.HealthComponent.Health.Value, _shield.HealthComponent.Health.Value));

        _enemy.TakeDamage(new DamageData(100, DamageType.AOE));
        Assert.Equal((930, 70), (_enemy.HealthComponent.Health.Value, _shield.HealthComponent.Health.Value));

        _shield.ForceKill();
        _enemy.TakeDamage(new DamageData(100, DamageType.AOE));
        Assert.Equal(830, _enemy.HealthComponent.Health.Value);
    }

    [Fact]
    public void A_dead_enemy_takes_its_shield_along_and_leaves_the_simulation()
    {
        _enemy.ForceKill();

        Assert.Equal(1, _shield.Deaths);
        Assert.False(_enemy.Mover.Body.IsSimulated);
        Assert.False(_enemy.DamageColliderComponent.DamageCollider!.Enabled);
    }

    /// <summary>Gravity is part of the change.</summary>
    [Theory]
    [InlineData(0, -14.5f * 0.02f, (7.5f - 9.81f) * 0.02f)]
    [InlineData(-5, 0.4f, -9.81f * 0.02f)]
    public void A_walker_pushes_harder_the_slower_it_is_and_brakes_above_its_limit(float speed, float changeX, float changeY)
    {
        _enemy.Mover.Body.Mass = 50;
        _enemy.Mover.Init(3, new CapsuleCollider(), false);
        _enemy.Mover.Body.Velocity = new Vector2(speed, 0);
        _enemy.Mover.Move(false);
        while (_world.Clock.StepCount == 0)
            _world.Frame();

        var velocity = _enemy.Mover.Body.Velocity;
        Assert.Equal(speed + changeX, velocity.X, 1e-3f);
        Assert.Equal(changeY, velocity.Y, 1e-3f);
    }

    [Fact]
    public void Two_ways_of_attacking_take_turns_within_their_counts()
    {
        var randomizer = new AttackAnimationRandomizer { AlternativeAttackChance = 0, MinSameAttackCount = 2, MaxSameAttackCount = 3 };
        var animator = new Animator
        {
            Controller = [new AnimationLayer("base") { new AnimationState("attack").To("attack", 0, When.Equal("attackRandomizer", 5)) }],
        };
        _world.Scenes.Put(new Node { randomizer, animator });
        var attacks = new List<int>();
        for (var i = 0; i < 9; i++)
        {
            randomizer.SetAttackAnimation();
            attacks.Add(animator.GetInteger("attackRandomizer"));
        }

        Assert.Equal([0, 0, 1, 1, 1, 0, 0, 0, 1], attacks);
    }

    [Fact]
    public void A_look_wears_the_wanted_skin_or_any_if_there_is_no_such()
    {
        Sprite[] sprites = [.. Enumerable.Range(0, 4).Select(i => new Sprite($"Skin {i}", Vector2.One, Vector2.Zero))];
        var view = new SpriteView();
        var skin = new RandomFullSkin
        {
            SpriteRenderers = [view], EnemySkinConfigs = [new([]), new([.. sprites.Select(sprite => new CharacterSkin([sprite]))])],
        };
        _world.Scenes.Put(new Node { view, skin });

        skin.SetRandomSkin(levelIndex: 3, skinIndex: 2);
        Assert.Same(sprites[2], view.Sprite);

        skin.SetRandomSkin(levelIndex: 3, skinIndex: 9);
        Assert.Same(sprites[skin.CurrentSkinIndex], view.Sprite);
    }

    private static Node BuildEnemy()
    {
        var mover = new EnemyWalker();
        var collider = new CapsuleCollider();
        return new Node
        {
            new Body { Freeze = Freeze.Rotation }, collider, new SimpleEnemy { Mover = mover }, mover,
            new DefaultEnemyAttacker(), new EnemyAnimator(), new Animator(), new HealthComponent(), new EntityDamageComponent(),
            new DamageColliderComponent { DamageCollider = collider }, new HealthableView(),
        }.OnLayer(PlayerLayers.EnemyRoad1);
    }
}
