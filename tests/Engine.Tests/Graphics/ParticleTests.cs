/*
 * Plays particle systems in a world without a window, frame by frame, and checks when they emit,
 * how many particles live and what they hit. Play turns seconds into frames, so the expected
 * counts follow from rate, life and time passed.
 */
using System.Numerics;

namespace Engine.Tests.Graphics;

public class ParticleTests
{
    private static readonly Sprite Dot = new("Dot", new Vector2(10), new Vector2(5));

    [Fact]
    public void A_burst_plays_until_its_last_particle_has_gone()
    {
        using var world = new World();
        var system = new ParticleSystem { Sprites = [Dot], Burst = 5, Duration = 0.1f, Life = 0.5f };
        world.Scenes.Put(new Node { system });

        // Emission ends after 0.1 seconds, but the particles live for 0.5, so the system still
        // plays.
        Play(world, 0.2f);
        Assert.Equal((5, true, false), (system.Count, system.IsPlaying, system.IsEmitting));
        // With the clock at scale 0 a whole second of frames ages nothing.
        world.Clock.Scale = 0;
        Play(world, 1);
        Assert.Equal(5, system.Count);
        world.Clock.Scale = 1;
        // 0.2 and 0.4 seconds of moving time exceed the life of 0.5.
        Play(world, 0.4f);

        Assert.Equal((0, false), (system.Count, system.IsPlaying));
    }

    [Fact]
    public void Stopping_an_effect_lets_the_particles_of_all_its_systems_finish()
    {
        using var world = new World();
        var smoke = new ParticleSystem { Sprites = [Dot], Loops = true, Rate = 30, Life = 0.5f };
        var fire = new ParticleSystem { Sprites = [Dot], Loops = true, Rate = 60, Life = 0.5f };
        world.Scenes.Put(new Node { fire, new Node { smoke } });

        Play(world, 2);
        // A steady count is rate times life: 60 * 0.5 = 30 and 30 * 0.5 = 15.
        Assert.Equal((30, 15), (fire.Count, smoke.Count));
        fire.Stop();
        Play(world, 0.25f);
        // Half a life after the stop, half of the fire is left.
        Assert.Equal((15, true), (fire.Count, smoke.IsPlaying));
        Play(world, 0.3f);

        Assert.Equal((0, false, false), (smoke.Count, smoke.IsPlaying, fire.IsPlaying));
    }

    [Fact]
    public void Particles_tell_what_they_hit_and_where_even_to_a_listener_that_fails()
    {
        using var world = new World();
        // The box is one unit high around y = -2.5, so its top, where the hits must lie, is at -2.
        var road = world.Scenes.Put(new Node("Road") { new BoxCollider { Size = new Vector2(10, 1) } }.At(0, -2.5f));
        var system = new ParticleSystem
        {
            Sprites = [Dot], Burst = 3, Speed = 4, Shape = EmissionShape.Jet(-90),
            Collision = new ParticleCollision(ContactFilter.Everything),
        };
        var hits = new List<(Node Node, Vector2 Point)>();
        system.Collided += (node, points) => hits.AddRange(points.Select(point => (node, point)));
        // Added after the listener that collects, so the hits are noted before this one throws.
        system.Collided += (_, _) => throw new InvalidOperationException();
        world.Scenes.Put(new Node { system });

        Play(world, 0.9f);

        Assert.Equal(3, hits.Count);
        Assert.All(hits, hit => Assert.True(hit.Node == road && Vector2.Distance(hit.Point, new Vector2(0, -2)) < 1e-3f));
        Assert.Equal(0, system.Count);
    }

    private static void Play(World world, float seconds)
    {
        // Rounding keeps a product that falls just below a whole number from losing a frame.
        for (var frames = (int)MathF.Round(seconds * 60); frames > 0; frames--)
            world.Frame();
    }
}
