using System.Diagnostics;
using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;
using AetherVector = nkast.Aether.Physics2D.Common.Vector2;
using AetherWorld = nkast.Aether.Physics2D.Dynamics.World;
using Vector2 = System.Numerics.Vector2;

namespace Engine.Benchmarks;

/// <summary>300 moving bodies and 100 box queries a step: the engine against the bare simulation below it.</summary>
internal static class PhysicsBenchmark
{
    private const int Bodies = 300;
    private const int Queries = 100;
    private const int Rounds = 40;
    private const int StepsPerRound = 50;
    private const float Spacing = 0.9f;

    public static void Run()
    {
        using var world = new World(new WorldOptions { Scripted = true, Seed = 1 });
        var engine = BuildEngine(world);
        var bare = BuildBare();
        Measure(engine, 500);
        Measure(bare, 500);

        var (engineTimes, bareTimes) = (new List<double>(), new List<double>());
        for (var round = 0; round < Rounds; round++)
        {
            engineTimes.Add(Measure(engine, StepsPerRound));
            bareTimes.Add(Measure(bare, StepsPerRound));
        }

        var (ours, theirs) = (Median(engineTimes), Median(bareTimes));
        Console.WriteLine($"  {Bodies} bodies, {Queries} queries a step: {ours:F3} ms, bare {theirs:F3} ms, ratio {ours / theirs:F2} (aim: at most 1.3)");
    }

    private static double Measure(Action step, int count)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < count; i++)
            step();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / count;
    }

    private static double Median(List<double> times)
    {
        times.Sort();
        return times[times.Count / 2];
    }

    private static float Force(int body, int step) => (body + step / 25) % 2 == 0 ? 400 : -400;

    private static Action BuildEngine(World world)
    {
        world.Scenes.Put(new Node("Ground") { new BoxCollider { Size = new(1000, 2) } }.At(0, -1));
        var bodies = new Body[Bodies];
        for (var i = 0; i < Bodies; i++)
        {
            bodies[i] = new Body { Mass = 50, Freeze = Freeze.Rotation };
            world.Scenes.Put(new Node("Body") { bodies[i], new BoxCollider { Size = new(0.8f, 1.6f) } }.At(i * Spacing, 0.9f));
        }
        var found = new List<Collider>();
        var count = 0;
        return () =>
        {
            count++;
            for (var i = 0; i < Bodies; i++)
                bodies[i].AddForce(new Vector2(Force(i, count), 0));
            for (var i = 0; i < Queries; i++)
                world.Physics.OverlapBox(new Vector2(i * 3 * Spacing, 1), new Vector2(1.5f, 1.5f), 0, ContactFilter.Everything, found);
            world.Physics.Step();
        };
    }

    private static Action BuildBare()
    {
        var world = new AetherWorld(new AetherVector(0, -9.81f));
        world.CreateRectangle(1000, 2, 1, new AetherVector(0, -1)).FixtureList[0].Friction = 0.4f;
        var bodies = new AetherBody[Bodies];
        for (var i = 0; i < Bodies; i++)
        {
            var body = world.CreateRectangle(0.8f, 1.6f, 1, new AetherVector(i * Spacing, 0.9f), 0, BodyType.Dynamic);
            body.FixtureList[0].Friction = 0.4f;
            body.FixedRotation = true;
            body.Mass = 50;
            body.SleepingAllowed = false;
            bodies[i] = body;
        }
        var found = new List<Fixture>();
        var asked = new PolygonShape(PolygonTools.CreateRectangle(0.75f, 0.75f), 1);
        var count = 0;
        return () =>
        {
            count++;
            for (var i = 0; i < Bodies; i++)
                bodies[i].ApplyForce(new AetherVector(Force(i, count), 0));
            for (var i = 0; i < Queries; i++)
                Query(new AetherVector(i * 3 * Spacing, 1));
            world.Step(Clock.StepLength);
        };

        void Query(AetherVector center)
        {
            found.Clear();
            var box = new AABB(center, 1.5f, 1.5f);
            var place = new Transform(center, 0f);
            world.QueryAABB(fixture =>
            {
                var other = fixture.Body.GetTransform();
                if (Collision.TestOverlap(asked, 0, fixture.Shape, 0, ref place, ref other))
                    found.Add(fixture);
                return true;
            }, ref box);
        }
    }
}
