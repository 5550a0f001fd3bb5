/*
 * Tests single attacks in an Arena: whom they hit, how often, and what cuts them short. Most tests
 * spawn one enemy, wait for an event or a hit, change something and count what follows. The time
 * spans and positions are tuned to the enemies' configured attacks, so a change to those can call
 * for new numbers here. Hits records each hit, so tests clear it before the part that they judge.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Tests.Enemies;

public sealed class AttackTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void Every_kind_hurts_a_standing_tower_from_inside_the_picture_and_where_the_hero_hits_it(int moreBlocks)
    {
        using var arena = new Arena();
        arena.Stack(moreBlocks);
        arena.Tower.Mover.Stop();
        // Index comes before the filter, so each index still fits the unfiltered list that Spawn
        // uses.
        foreach (var (index, kind) in arena.Kinds.Index().Where(static kind => kind.Item.BehaviourType != EnemyBehaviourType.SuicidableHangable))
        {
            arena.Hits.Clear();
            var enemy = arena.Spawn(index);
            arena.PlayUntil(() => arena.Hits.Count > 0, $"{kind.Name} does damage", 15);
            Assert.True(arena.DistanceOf(enemy) is > -1 and < 8, $"{kind.Name} is {arena.DistanceOf(enemy)} away");
            // The shotgun is off until the enemy has done damage, so this health is a sound
            // baseline and a lower value afterwards comes from the hero.
            var health = enemy.HealthComponent.Health.Value;
            arena.Game.Get<PlayerDebug>().ShotgunEnabled = true;
            arena.PlayUntil(() => !enemy.HealthComponent.IsAlive || enemy.HealthComponent.Health.Value < health, $"the hero hits {kind.Name}", 15);
            arena.Game.Get<PlayerDebug>().ShotgunEnabled = false;
            arena.Enemies.KillAllEnemies();
            // What still lands in this pause does not count for the next kind, as the loop begins
            // by clearing Hits.
            arena.Game.Play(1.2f);
        }
    }

    [Theory]
    [InlineData("paperboy")]
    [InlineData("fizzer")]
    public void What_the_dead_have_thrown_or_lit_hits_nobody_on_a_cleared_road(string kind)
    {
        using var arena = new Arena(kind);
        arena.Tower.Mover.Stop();
        var enemy = arena.Spawn();
        arena.PlayUntil(() => enemy.EnemyAttacker.InAttackNow, "it attacks", 15);
        // Long enough for the throw or the fuse to have begun, so that ClearRoad has something to
        // remove besides the enemy.
        arena.Game.Play(0.5f);
        enemy.ForceKill();

        arena.Enemies.ClearRoad();
        arena.Game.Play(3);
        Assert.Empty(arena.Hits);
    }

    [Fact]
    public void A_beam_sweeps_over_the_tower_and_ends_when_a_block_falls()
    {
        using var arena = new Arena("owl");
        var beam = arena.Spawn().WarriorVariant.AttackDescription.LaserAttackComponent!.Beam;
        arena.Game.PlayUntil("owl beams");
        arena.Game.Play(1.25f);
        // Distinct matters: many hits on one block would otherwise pass for a sweep.
        Assert.True(arena.Hits.Distinct().Count() >= 2, "it stays on one target");
        Assert.False(beam.Ray.Enabled);

        arena.Game.PlayUntil("owl beams");
        arena.Game.Play(0.2f);
        Assert.True(beam.Ray.Enabled);
        arena.Tower.Blocks.List[0].ForceKill();
        // Two blocks and the hero make three targets, so two are left once the block is out of the
        // list.
        arena.PlayUntil(() => arena.Targets.Length == 2, "the block falls", 0.5f);
        arena.Game.Play(0.15f);
        // The beam gets a moment to notice the fall; from here on no hit is allowed.
        arena.Hits.Clear();

        Assert.False(beam.Ray.Enabled);
        arena.Game.Play(1.5f);
        Assert.Empty(arena.Hits);
    }

    [Fact]
    public void A_strong_beam_is_held_on_the_healthiest_low_block_and_ends_with_the_fight()
    {
        using var arena = new Arena("beetle");
        arena.Tower.Mover.Stop();
        // Leaves the lowest block weaker than the one above it, so the beam must choose block 1.
        // The damage goes straight to the health component and must not show up in Hits, where
        // only block 1 may appear.
        arena.Tower.Blocks.List[0].HealthComponent.DealDamage(1000);
        var beam = arena.Spawn().WarriorVariant.AttackDescription.LaserAttackComponent!.Beam;
        arena.Game.PlayUntil("beetle beams");
        arena.Game.Play(0.8f);
        Assert.Equal(arena.Tower.Blocks.List[1], Assert.Single(arena.Hits.Distinct()));

        arena.Enemies.ResetAttack();
        arena.Hits.Clear();
        arena.Game.Play(4);
        Assert.False(beam.Ray.Enabled);
        Assert.Empty(arena.Hits);
    }

    [Fact]
    public void A_strong_beam_is_cut_once_by_the_hand_that_says_stop()
    {
        using var arena = new Arena("boiler");
        arena.Tower.Mover.Stop();
        var boiler = arena.Spawn();
        var beam = boiler.WarriorVariant.AttackDescription.LaserAttackComponent!.Beam;
        arena.Game.PlayUntil("boiler beams");

        // Moves the enemy to a fixed distance from the tower, near enough for the hand to
        // interrupt the beam that has just begun.
        boiler.Node.Position = boiler.Node.Position with { X = arena.Tower.Node.Position.X + 2.9f };
        arena.Game.Play(0.2f);

        Assert.True(boiler.EnemyAnimator.Anim.GetBool("stopperHand"));
        Assert.False(beam.Ray.Enabled);
        arena.PlayUntil(() => beam.Ray.Enabled, "it beams again", 3);
        // The enemy is still as near as before, so a beam that lasts through this shows that the
        // hand does not cut it a second time.
        arena.Game.Play(1);
        Assert.True(beam.Ray.Enabled);
    }

    [Theory]
    [InlineData("bull")]
    [InlineData("walrus")]
    [InlineData("knitter")]
    public void One_that_stays_where_it_first_attacks_holds_the_tower_up_until_it_dies(string kind)
    {
        using var arena = new Arena(kind);
        var enemy = arena.Spawn();
        arena.PlayUntil(() => enemy.EnemyAttacker.InAttackNow, "it attacks");
        // Taken at the first attack; the enemy must keep this place, and the tower may pass it
        // only after the enemy's death.
        var place = enemy.Node.Position;

        arena.Game.Play(6);
        Assert.Equal(place.X, enemy.Node.Position.X, 0.01f);
        Assert.InRange(arena.DistanceOf(enemy), 1, 3);

        enemy.ForceKill();
        arena.PlayUntil(() => arena.Tower.Node.Position.X > place.X, "the tower rolls on", 5);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_stun_or_death_cuts_a_salvo_short(bool dies)
    {
        using var arena = new Arena("walrus");
        var walrus = arena.Spawn();
        arena.Game.PlayUntil("walrus shoots");
        if (dies)
            walrus.ForceKill();
        else
            walrus.EnemyAttacker.CanAttack = false;
        arena.Game.Play(4);

        // The one shot is that which ended the wait above; any further shot of the salvo would
        // raise the count.
        Assert.Equal(1, arena.Count("walrus shoots"));
    }

    [Fact]
    public void A_lit_fuse_burns_on_in_the_dead_and_the_blast_takes_others_of_its_sort_along()
    {
        using var arena = new Arena("fizzer");
        var fizzer = arena.Spawn();
        arena.PlayUntil(() => fizzer.EnemyAttacker.InAttackNow, "it reaches the tower");
        arena.Tower.Mover.Stop();
        // Far more than any health here, so the fizzer dies at once, with its fuse already lit.
        fizzer.TakeDamage(new DamageData(1e9f, DamageType.DirectHit));
        arena.Game.Play(0.8f);
        // Spawned after the death and 1.5 beside it, so that only the blast can kill it. No hit
        // after 0.8 and a hit by 1.1 place the blast between these two times.
        var other = arena.Enemies.SpawnEnemyManually(0, fizzer.Node.Position + new Vector2(1.5f, 0), -1)!;
        Assert.Empty(arena.Hits);

        arena.Game.Play(0.3f);
        Assert.Contains(arena.Tower.Blocks.List[0], arena.Hits);
        Assert.False(other.HealthComponent.IsAlive);
    }

    [Fact]
    public void A_rope_is_let_go_once_though_its_hanger_dies_long_after()
    {
        using var arena = new Arena("dangler");
        var dangler = arena.Spawn();
        // The rope is fetched while the enemy lives, so that it can still be examined after the
        // explosion.
        var (rope, hidden) = (dangler.WarriorVariant.AttackDescription.HangRope!, 0);
        rope.Hidden += () => hidden++;
        dangler.Node.Position += new Vector2(0, 15);
        arena.Game.PlayUntil("dangler explodes", 12);

        Assert.True(rope.IsGone);
        Assert.Equal(1, hidden);
    }

    [Fact]
    public void The_legs_of_one_who_blows_up_fly_off_in_his_colours()
    {
        using var arena = new Arena("fizzer");
        var look = arena.Spawn().WarriorVariant;
        look.SkinRandomizer.SetRandomSkin(levelIndex: 1, -1);
        arena.Game.PlayUntil("fizzer explodes", 20);
        arena.Game.Play(0.2f);

        // A leg that has flown off is a particle system with a single particle, whose sprite name
        // tells the colour.
        var flying = look.Node.Find("Legs")!.GetAllInChildren<ParticleSystem>().Where(static piece => piece.Count == 1);
        Assert.Equal(["fizzer-cherry-leg-back", "fizzer-cherry-leg-front"], flying.Select(static piece => piece.Sprites[0].Name).Order());
    }

    [Fact]
    public void A_spawner_lets_out_the_kind_that_it_names_wherever_that_stands_in_the_list()
    {
        using var arena = new Arena("plain", "snail");
        arena.Spawn(1);
        arena.Game.PlayUntil("gnat spawned");
        // The event marks the first gnat; the second needs this time to come out.
        arena.Game.Play(1);

        Assert.Equal(["gnat", "gnat", "snail"], arena.Enemies.EnemiesList.Select(static enemy => enemy.EnemyConfig.Name).Order());
    }

    [Fact]
    public void A_breath_hurts_once_what_is_at_its_own_height()
    {
        using var arena = new Arena("kettle");
        arena.Tower.Mover.Stop();
        var kettle = arena.Spawn();
        arena.Game.PlayUntil("kettle breathes", 15);
        // Comparing the whole list also proves that the block was hit just once.
        Assert.Equal([arena.Tower.Blocks.List[0]], arena.Hits);

        arena.Hits.Clear();
        kettle.Node.Position += new Vector2(0, 1.4f);
        // Holds the kettle at its new height; otherwise it would sink back before the next breath.
        // From there the breath must hit both blocks once each, the lower first.
        kettle.Mover.Body.Freeze = Freeze.All;
        arena.Game.PlayUntil("kettle breathes", 15);
        Assert.Equal<Healthable>(arena.Tower.Blocks.List, arena.Hits);
    }

    [Theory]
    [InlineData("scarecrow")]
    [InlineData("mantis")]
    public void A_long_weapon_also_meets_the_next_floor_when_it_is_raised(string kind)
    {
        using var arena = new Arena(kind);
        arena.Tower.Mover.Stop();
        arena.Spawn();
        arena.PlayUntil(() => arena.Hits.Contains(arena.Tower.Blocks.List[1]), "it reaches up", 15);
        arena.Hits.Clear();
        arena.Game.Play(4);

        var (low, high) = (arena.Hits.Count(hit => hit == arena.Tower.Blocks.List[0]), arena.Hits.Count(hit => hit == arena.Tower.Blocks.List[1]));
        // The upper block must be hit, but less often than the lower: with 3 hits below, 1 or 2
        // above pass.
        Assert.InRange(high, 1, low - 1);

        // Iterates over a copy, because falling blocks leave the tower's list.
        arena.Tower.Blocks.List.ToList().ForEach(static block => block.ForceKill());
        arena.PlayUntil(() => arena.Hits.Contains(arena.Targets[^1]), "it reaches the hero on the carriage", 10);
    }

    [Fact]
    public void Bullets_lie_ready_for_every_look_and_heir_and_go_with_the_level()
    {
        using var arena = new Arena("plain", "paperboy", "juggler", "tractor");
        var pools = arena.Game.Get<IBulletsPoolService>();
        // Removes the pools that the arena has filled, so that the count below covers only this
        // one kind with its looks and heir.
        pools.Cleanup();
        var (plain, heir) = (arena.Kinds[0], arena.Kinds[3]);
        // One look stands here twice, and must not get a second pool: three looks and the heir
        // still give three kinds of bullet, 30 of each.
        AddressableLoadContainerSceneObject[] looks = [arena.Kinds[1].EnemyPrefab, arena.Kinds[2].EnemyPrefab, arena.Kinds[1].EnemyPrefab];
        pools.Initialize([plain with { AlternativeEnemyPrefabs = looks, EnemyToSpawnOnDeath = heir }]);
        arena.Game.Play(0.1f);
        Assert.Equal(["30 Blowing", "30 Pointed", "30 Spinning"], Bullets().CountBy(static bullet => bullet.Node.Name).Select(static pool => $"{pool.Value} {pool.Key}").Order());

        arena.Spawn(1);
        arena.Game.PlayUntil("paperboy shoots");
        // The hero's death ends the battle while a bullet has just been fired, so both flying and
        // waiting bullets must go.
        arena.Targets[^1].ForceKill();
        arena.Game.GoHome();
        Assert.Empty(Bullets());

        // Includes inactive ones, since bullets that wait in a pool would otherwise be missed.
        IEnumerable<EnemyBullet> Bullets() => arena.Game.World.Scenes.AllComponents(includeInactive: true).OfType<EnemyBullet>();
    }
}
