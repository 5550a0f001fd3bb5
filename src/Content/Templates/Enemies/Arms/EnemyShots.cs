/*
 * Builds the templates for enemy bullets and for the effects of their hits, blasts and bursts. The
 * bullets share Bullet, which varies the spin and whether the shot bursts; a bursting one also
 * carries the Blow template. The effects share Restyled, which makes a pooled node from the
 * particle pieces that a callback chooses. The order of those pieces matters, since the first two
 * are the ones that take an enemy's own pictures.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>The bullets of all enemies and what is seen where their attacks land; each enemy puts its own pictures into them.</summary>
[Catalog]
public static class EnemyShots
{
    /// <summary>
    /// Handed to the bullet that bursts; the ring and smoke of Blow have sizes of their own, so the
    /// picture does not follow a change here.
    /// </summary>
    private const float BlowRadius = 1;

    /// <summary>Flies with its nose ahead.</summary>
    public static Node Pointed(World world) => Bullet(world, spin: 0, blows: false);

    public static Node Spinning(World world) => Bullet(world, spin: 720, blows: false);

    /// <summary>Bursts, and hurts all round it.</summary>
    public static Node Blowing(World world) => Bullet(world, spin: 0, blows: true);

    /// <summary>
    /// The flash and the drops stand first and second to be restyled, while the ring keeps its
    /// drawing for every enemy.
    /// </summary>
    public static Node TowerHit(World world) => Restyled(world, 1.2f, SoundType.CreaturesShotHit, p =>
        [p.Bang(0.62f, "flash-1", 0.3f), p.Drops(6, 7, 0.75f, "spark-1"), p.Ring(0.6f, "ring-2", 0.2f)]);

    public static Node RoadHit(World world) => Restyled(world, 1.2f, SoundType.None, p =>
        [p.Bang(0.4f, "flash-1", 0.25f), p.Drops(4, 5, 0.6f, "spark-1"), p.Dust(3, 0.4f, 0.5f)]);

    /// <summary>The end of an enemy that blows itself up.</summary>
    public static Node Burst(World world) => Restyled(world, 1.4f, SoundType.CreaturesBurst, p =>
    [
        Before(p.Bang(1.05f, "flash-1", 0.42f)), p.Drops(16, 12, 1.1f, "spark-1"),
        p.Bang(1.15f, "boom-2"), p.Ring(2.2f), p.Sparks(10, 12), p.Smoke(9, 0.8f),
    ]);

    /// <summary>The blast of a bullet that bursts.</summary>
    public static Node Blow(World world)
    {
        // The ring takes the splash and the smoke takes the bits, as they are the first two
        // pieces.
        var blow = Restyled(world, 1.2f, SoundType.None, p => [p.Ring(1.3f), p.Smoke(5, 0.4f, 0.7f)]);
        blow.Add(new EnemyShotBlow());
        return blow;
    }

    private static Node Bullet(World world, float spin, bool blows)
    {
        var view = new SpriteView { Order = 1 };
        // The drops emit nothing in a burst and trail behind instead. They do not start by
        // themselves but are handed to the bullet, and their order of 0 keeps them behind the shot
        // at 1.
        var drops = new Pieces(world.Drawings).Drops(0, 1, 0.4f, "spark-1").Trailing(1.6f);
        (drops.Loops, drops.StartsItself, drops.Order, drops.Gravity) = (true, false, 0, 5);
        // Shots are drawn flying left.
        var heading = new Node("Heading") { new Node("Look") { view, new Whirling { Speed = spin } }.Turned(-90) };
        var area = new AttackAreaComponent { Area = Bounds.Around(Vector2.Zero, new Vector2(0.3f)) };
        // Both kinds get the same parts; only the bursting one has a blast and a radius.
        var bullet = blows
            ? new EnemyBlowBullet
            {
                AttackAreaComponent = area, Heading = heading, BulletView = view, MouthDropsParticles = [drops],
                EnemyBlow = world.Assets.Template(Blow), BlowRadius = BlowRadius,
            }
            : new EnemyBullet { AttackAreaComponent = area, Heading = heading, BulletView = view, MouthDropsParticles = [drops], IsEffectHasParent = true };
        // Physics may not rotate the body, so the shot is turned through its heading alone, and
        // the spin stays on the "Look" node within that.
        return new Node { new Body { Freeze = Freeze.Rotation }, new SortingGroup(), bullet, area, drops, heading };
    }

    /// <summary>The first piece takes the enemy's splash, the second its bits.</summary>
    private static Node Restyled(World world, float seconds, SoundType sound, Func<Pieces, ParticleSystem[]> choose)
    {
        // The callback must give at least two pieces, because the second is read by index below.
        // The first also stands for the whole effect in the pool and in the parent setter.
        var pieces = choose(new Pieces(world.Drawings));
        var effect = new Node
        {
            new SortingGroup(),
            new PoolableComponent { Particles = pieces[0] },
            new ReturnToPoolComponent { TimeToDestroy = seconds },
            new EffectSpriteSetter { MainEffectParticles = [pieces[0]], AdditiveEffectParticles = [pieces[1]] },
            new EffectParentSetter { EffectParticles = [pieces[0]] },
            Effect.Body(pieces),
        };
        // Without a sound the component is left out altogether.
        if (sound != SoundType.None)
            effect.Add(new PlaySoundForAnimationEvent { SoundTypeToPlay = sound });
        return effect;
    }

    private static ParticleSystem Before(ParticleSystem piece)
    {
        // Raises the piece itself and returns it, so that the call can stand inside a list: the
        // first flash of Burst lies over pieces of its former order while keeping the first place.
        piece.Order++;
        return piece;
    }
}
