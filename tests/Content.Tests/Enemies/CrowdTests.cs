using System.Numerics;
using Zorvel.Content.Showcases;
using Zorvel.Content.Sounds;
using Zorvel.Content.Tests.Modes;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Tests.Enemies;

public sealed class CrowdTests : IDisposable
{
    private readonly World _world = new(new WorldOptions
    {
        Scripted = true, Seed = 7, Content = typeof(Showcase).Assembly, MixerGroups = SoundGroups.All, CacheFolder = PlayedGame.Cache,
    });

    private ShownCrowd _crowd = null!;
    private ShownTower _tower = null!;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Thirty_walkers_press_against_a_standing_tower_pile_up_and_climb()
    {
        Open(new CrowdShowcase());
        _world.Play(16);

        Assert.Equal(30, _crowd.Enemies.Count);
        Assert.All(_crowd.Enemies, enemy => Assert.True(enemy.Node.Position.X > _tower.Tower.Node.Position.X));
        Assert.True(_crowd.Enemies.Count(enemy => enemy.EnemyAttacker.InAttackNow) >= 5, "only few reach the tower");
        Assert.True(_crowd.Enemies.Count(HeightOver(1)) >= 8, "they don't pile up");
        Assert.Contains(_crowd.Enemies, enemy => HeightOver(4)(enemy));
    }

    [Fact]
    public void One_impulse_moves_several()
    {
        Open(new CrowdShowcase());
        _world.Play(9);
        var before = _crowd.Enemies.ToDictionary(enemy => enemy, enemy => enemy.Node.Position.X);

        _crowd.Push(1500);
        _world.Play(0.07f);

        Assert.True(before.Count(known => known.Key.Node.Position.X > known.Value + 0.05f) >= 4);
    }

    [Fact]
    public void A_walker_hits_all_in_its_reach_in_the_common_rhythm_whatever_it_seems_to_do()
    {
        var walker = OpenWithOne();
        var top = _tower.Tower.Blocks.List[^1];
        Healthable[] victims = [top, _tower.Tower.Player];
        var hits = victims.ToDictionary(victim => victim, _ => new List<float>());
        foreach (var victim in victims)
            victim.DamageComponent.OnDamageTaken += hit => hits[victim].Add(hit.Damage);
        walker.EnemyAttacker.Init(3, walker.WarriorVariant.AttackDescription);
        walker.WarriorVariant.Animator.Speed = 0;
        walker.Mover.Body.Freeze = Freeze.All;
        walker.Node.Position = top.TopPos + new Vector2(1.4f, -0.8f);
        _world.Play(4.8f);

        Assert.All(hits.Values, taken => Assert.InRange(taken.Count, 99, 101));
        Assert.All(hits.Values, taken => Assert.All(taken, damage => Assert.Equal(3, damage)));

        walker.EnemyAttacker.CanAttack = false;
        _world.Play(1);
        Assert.All(hits.Values, taken => Assert.InRange(taken.Count, 99, 101));
    }

    [Fact]
    public void A_stunned_walker_does_not_drive()
    {
        var walker = OpenWithOne();
        walker.Mover.IsStunned = true;
        walker.Mover.Stop();
        var x = walker.Node.Position.X;
        _world.Play(0.2f);
        Assert.Equal(x, walker.Node.Position.X, 0.01f);

        walker.Mover.IsStunned = false;
        _world.Play(0.2f);
        Assert.True(walker.Node.Position.X < x - 0.1f);
    }

    private static Func<SimpleEnemy, bool> HeightOver(float height) => enemy => enemy.Node.Position.Y > enemy.GroundHeight + height;

    private SimpleEnemy OpenWithOne()
    {
        Open(new LoneWalker());
        _world.Play(0.6f);
        return Assert.Single(_crowd.Enemies);
    }

    private void Open(CrowdShowcase showcase)
    {
        _world.Scenes.Open("Crowd", showcase.Build(_world));
        _crowd = _world.Scenes.Find<ShownCrowd>()!;
        _tower = _world.Scenes.Find<ShownTower>()!;
    }

    private sealed class LoneWalker : CrowdShowcase
    {
        protected override int Size => 1;
    }
}
