/*
 * Takes one enemy of each behaviour through its whole life in an Arena: it appears, hurts the
 * tower, is stunned, frozen and killed. AssertStance checks where it attacks from, and AssertHeld
 * that it does nothing while held. TracesIn describes the level as text before and after, and the
 * two must be equal. A second test ends a battle amid many attacks and looks for remains at home.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using static Zorvel.Data.EnemyBehaviourType;

namespace Zorvel.Content.Tests.Enemies;

/// <summary>Each behaviour before a rolling tower, from its coming to the last trace of it.</summary>
public sealed class BehaviourTests
{
    /// <summary>Where an enemy is when it first hurts the tower.</summary>
    public enum Stance
    {
        AtTheTower,
        AtADistance,
        AtTheHero,
        InTheAir,
    }

    [Theory]
    [InlineData(CrunchableWalkable, "farmhand", Stance.AtTheTower, "")]
    [InlineData(CrunchableStopable, "scarecrow", Stance.AtTheTower, "")]
    [InlineData(CrunchableFlyable, "gull", Stance.AtTheHero, "")]
    [InlineData(CrunchableWalkableParatrooper, "para", Stance.AtTheTower, "Lift died")]
    [InlineData(LaserBirdFlyable, "owl", Stance.InTheAir, "owl beams")]
    [InlineData(LaserSmoothFlyable, "lantern", Stance.InTheAir, "lantern beams")]
    [InlineData(PowerLaserWalkable, "boiler", Stance.AtADistance, "boiler beams")]
    [InlineData(RamCrunchableWalkable, "horns", Stance.AtTheTower, "")]
    [InlineData(RamShootableWalkable, "tractor", Stance.AtTheTower, "tractor shoots")]
    [InlineData(ShootableFlyableMedusa, "jelly", Stance.InTheAir, "jelly beams")]
    [InlineData(ShootableFlyable, "inkcap", Stance.InTheAir, "inkcap shoots")]
    [InlineData(ShootableJetPackFlyable, "jetpack", Stance.InTheAir, "jetpack shoots")]
    [InlineData(ShootablePendulumFlyable, "hen", Stance.InTheAir, "hen shoots")]
    [InlineData(ShootableSmoothFlyabletoStopableWalker, "mime", Stance.InTheAir, "mime shoots")]
    [InlineData(ShootableSmoothFlyable, "saucer", Stance.InTheAir, "saucer shoots")]
    [InlineData(ShootableStopable, "paperboy", Stance.AtADistance, "paperboy shoots")]
    [InlineData(ShootableTowerFormableStopable, "kettle", Stance.AtADistance, "kettle breathes")]
    [InlineData(SuicidableHangable, "dangler", Stance.AtTheHero, "dangler explodes")]
    [InlineData(SuicidableWalkable, "fizzer", Stance.AtTheTower, "fizzer explodes")]
    public void An_enemy_comes_hurts_is_held_dies_and_leaves_nothing(EnemyBehaviourType behaviour, string kind, Stance stance, string deed)
    {
        using var arena = new Arena(kind);
        // Taken before the spawn, as the baseline for the comparison at the end.
        var (game, before) = (arena.Game, TracesIn(arena));
        var enemy = arena.Spawn();
        Assert.Equal(behaviour, enemy.EnemyConfig.BehaviourType);
        Assert.True(arena.DistanceOf(enemy) > 9, "it appears inside the picture");
        Assert.True(enemy.AliveSoundType == SoundType.None || LoopsIn(arena).Contains($"{enemy.AliveSoundType}"), "its voice is not heard");

        arena.PlayUntil(() => arena.Hits.Count > 0, "it does damage");
        AssertStance(arena, enemy, stance);
        // An empty deed means that this kind reports no event of its own, so only its hits are
        // checked.
        Assert.True(deed == "" || arena.Count(deed) > 0, $"not seen: {deed}");

        // Those that blow themselves up are held before they can.
        if (!enemy.HealthComponent.IsAlive)
            enemy = arena.Spawn();
        arena.Tower.Mover.Stop();
        var container = game.Get<Container>();
        container.Create<StunMechanism>().ApplyStun(enemy, 3);
        AssertHeld(arena, enemy, deed);
        // The stun must be over before the ice is tested, or one could hide a failure of the
        // other.
        arena.PlayUntil(() => enemy.EnemyAttacker.CanAttack, "it comes to");

        // Ice that touches the tower would break.
        enemy.Node.Position += new Vector2(1.5f, 0);
        CryoFlameTotalFreezeComponent.Freeze(enemy, 3, container);
        AssertHeld(arena, enemy, deed);
        arena.PlayUntil(() => enemy.EnemyAttacker.CanAttack, "it thaws");
        game.Play(1);

        enemy.TakeDamage(new DamageData(1e9f, DamageType.DirectHit));
        // The dead leave the list at once; bodies, effects and sounds have the time below to
        // vanish.
        Assert.Empty(arena.Enemies.EnemiesList);
        game.Play(4);
        Assert.Equal(before, TracesIn(arena));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_fight_that_ends_amid_all_attacks_leaves_nothing_at_home(bool isWon)
    {
        using var arena = new Arena();
        // Index comes before DistinctBy, so each remaining kind keeps its true place in the list
        // that Spawn uses.
        foreach (var (index, _) in arena.Kinds.Index().DistinctBy(static kind => kind.Item.BehaviourType))
            arena.Spawn(index);
        // Waits for a bullet and a lit beam at the same moment, so that the end of the fight has
        // both to clean up.
        arena.PlayUntil(() => arena.Game.All<EnemyBullet>().Count > 0 && arena.Game.All<BeamView>().Exists(static beam => beam.Ray.Enabled), "shots and beams fly");

        if (isWon)
        {
            var progress = arena.Game.Get<LevelProgressService>();
            // The last stage has to be set first, so that the forced distance event applies to it
            // and killing the enemy tower wins the level.
            progress.CurrentStageIndex = progress.LastStageIndex;
            progress.ForceInvokePassesDistance();
            arena.Enemies.CurrentTower.ForceKill();
        }
        else
        {
            arena.Targets[^1].ForceKill();
        }
        arena.Game.GoHome();
        arena.Game.Play(2);

        Assert.DoesNotContain(arena.Game.All<Component>(), static left => left is SimpleEnemy or BeamView or HangRope or EnemyBullet or PoolableComponent);
        Assert.DoesNotContain(LoopsIn(arena), static loop => loop.StartsWith("Creatures"));
    }

    private static void AssertStance(Arena arena, SimpleEnemy enemy, Stance stance)
    {
        var (body, hero) = (enemy.DamageColliderComponent.DamageCollider!.Bounds, arena.Targets[^1]);
        // Measured from the left edge of the body, not its centre, so wide enemies are judged by
        // how near they come.
        var gap = body.Left - arena.Tower.Node.Position.X;
        var height = enemy.Node.Position.Y - enemy.GroundHeight;
        // On the ground, a gap of 1.2 is AtTheTower and one of 4 is AtADistance. AtTheHero needs a
        // height above 1.5 and a hit on the hero or the top block. The last case serves InTheAir
        // and measures from the enemy's centre.
        var stands = stance switch
        {
            Stance.AtTheTower => gap < 1.8f && height < 0.3f,
            Stance.AtADistance => gap is > 1.8f and < 6 && height < 0.3f,
            Stance.AtTheHero => gap < 1.8f && height > 1.5f && arena.Hits.Any(hit => hit == hero || hit == arena.Targets[^2]),
            _ => arena.DistanceOf(enemy) < 8.3f && height > 1.5f,
        };
        Assert.True(stands, $"{gap} before the tower and {height} above the road is not {stance}");
    }

    /// <summary>What it has fired already may still land.</summary>
    private static void AssertHeld(Arena arena, SimpleEnemy enemy, string deed)
    {
        // Place and deeds are compared over the whole 2.8, hits only over the last 1.6, when
        // earlier shots have landed. Both spans together stay below the 3 for which the enemy is
        // held.
        var (place, deeds) = (enemy.Node.Position.X, deed == "" ? 0 : arena.Count(deed));
        arena.Game.Play(1.2f);
        var hits = arena.Hits.Count;
        arena.Game.Play(1.6f);

        Assert.True(enemy.HealthComponent.IsAlive);
        Assert.Equal(place, enemy.Node.Position.X, 0.15f);
        Assert.Equal(hits, arena.Hits.Count);
        Assert.Equal(deeds, deed == "" ? 0 : arena.Count(deed));
    }

    /// <summary>All that lies loose in the level, flies, or is heard without end.</summary>
    private static string TracesIn(Arena arena)
    {
        var level = Assert.Single(arena.Game.All<LevelData>());
        // Children are listed by name rather than counted, so a failed comparison shows what was
        // left behind.
        return $"{string.Join(' ', level.Node.Children)}; shadows {level.ShadowsPool.Node.Children.Count}; " +
            $"bullets {arena.Game.All<EnemyBullet>().Count}; effects {arena.Game.All<PoolableComponent>().Count}; loops {string.Join(' ', LoopsIn(arena))}";
    }

    /// <summary>
    /// Sorted, so that the order in which sounds began does not make two equal states differ.
    /// </summary>
    private static string[] LoopsIn(Arena arena) =>
        [.. arena.Game.World.Audio.Mixer.Voices.Where(static voice => voice.Loop).Select(static voice => voice.Clip.Name).Order()];
}
