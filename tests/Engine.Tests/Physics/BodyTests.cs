/*
 * Checks how bodies move, push, freeze and report contacts in a running physics world. The
 * constructor builds a fresh world with a layer table and a wide floor for each test. Put then
 * adds bodies, and Steps moves the physics alone, while tests that need a whole frame call Frame.
 * Forces last for one step, so a lasting push is added again before each one, as StepWalking does
 * for a crowd. A step is 0.02 long, so 50 steps make one second in the expected numbers.
 */
using System.Numerics;

namespace Engine.Tests.Physics;

public class BodyTests
{
    private const int Things = 0;
    private const int Ground = 1;
    private const int Walkers = 2;
    private const int Tower = 3;

    private readonly World _world = new();

    public BodyTests()
    {
        // The first entry of a row is a layer and the rest are the layers it collides with.
        // Walkers and Tower meet although only the row of Walkers names the pair.
        _world.Physics.Collisions = new CollisionTable { { Things, Things, Ground }, { Walkers, Walkers, Ground, Tower }, { Tower, Ground } };
        // The floor is 2 high with its centre at -1, so its top lies at 0 and the y of a body is
        // its height above the floor.
        _world.Scenes.Put(new Node("Ground") { new BoxCollider { Size = new(400, 2) } }.OnLayer(Ground).At(0, -1));
    }

    [Fact]
    public void Forces_follow_mass_gravity_and_drag()
    {
        var ball = Put(new Body { Mass = 50, GravityScale = 0 }, 0, 50);
        ball.AddImpulse(new Vector2(100, 0));
        ball.AddForce(new Vector2(0, 500));
        Steps(50);
        // The impulse gives 100 / 50 = 2 at once. The force acts for one step only: 500 / 50 *
        // 0.02 = 0.2. One second later the body has moved by just these amounts.
        AssertClose(new Vector2(2, 0.2f), ball.Velocity);
        AssertClose(new Vector2(2, 50.2f), ball.Position);

        ball.Mass = 5;
        ball.AddImpulse(new Vector2(-10, 0));
        ball.GravityScale = 1.44f;
        Steps(50);
        // With a mass of 5 the impulse of -10 takes away exactly the 2 from before, and one second
        // of gravity is added to the 0.2 upwards.
        AssertClose(new Vector2(0, 0.2f - 9.81f * 1.44f), ball.Velocity);

        ball.GravityScale = 0;
        ball.Drag = 5;
        Steps(100);
        Assert.InRange(ball.Velocity.Length(), 0, 0.01f);
    }

    [Fact]
    public void A_body_that_was_switched_off_forgets_who_pushed_it()
    {
        var body = Put(new Body { GravityScale = 0 }, 0, 50);
        body.AddForce(new Vector2(500, 0));
        body.MoveTo(new Vector2(9, 50));

        // Switching off drops the waiting force and the waiting move, and a force added while off
        // is not stored either. The place is therefore compared exactly.
        body.Node.SetActive(false);
        body.AddForce(new Vector2(500, 0));
        body.Node.SetActive(true);
        Steps(10);

        Assert.Equal(new Vector2(0, 50), body.Position);
    }

    [Fact]
    public void A_kinematic_body_keeps_its_velocity_and_heeds_no_force()
    {
        var body = Put(new Body { Velocity = new(3, 0), GravityScale = 0 }, 0, 50);
        body.IsKinematic = true;
        body.AddForce(new Vector2(1000, 1000));
        body.AddImpulse(new Vector2(1000, 1000));
        Steps(50);
        AssertClose(new Vector2(3, 50), body.Position);

        body.IsKinematic = false;
        Steps(50);
        // Another second at speed 3 leads from 3 to 6, so the pushes given while kinematic were
        // dropped and not saved up for later.
        AssertClose(new Vector2(6, 50), body.Position);
        body.MoveTo(new Vector2(7, 51));
        Steps(1);
        AssertClose(new Vector2(7, 51), body.Position);
        // MoveTo reaches its goal within one step and leaves the velocity as it was, not the speed
        // of the jump.
        AssertClose(new Vector2(3, 0), body.Velocity);
    }

    [Fact]
    public void Frozen_directions_hold_under_pressure_and_thaw_singly()
    {
        var held = Put(new Body { Mass = 1, Freeze = Freeze.X | Freeze.Rotation }, 0, 0.5f, new BoxCollider());
        var pusher = Put(new Body { Mass = 50, Freeze = Freeze.Rotation }, -3, 0.5f, new BoxCollider());
        for (var i = 0; i < 100; i++)
        {
            pusher.AddForce(new Vector2(1500, 0));
            Steps(1);
            // A frozen direction allows no drift at all, hence the comparison without tolerance in
            // each step.
            Assert.Equal(0, held.Position.X);
        }
        Assert.InRange(pusher.Position.X, -2, -0.5f);

        // Only the X flag is cleared. Rotation stays frozen, which the last assertion checks.
        held.Freeze &= ~Freeze.X;
        pusher.AddForce(new Vector2(5000, 0));
        Steps(20);
        Assert.True(held.Position.X > 0.1f);
        Assert.Equal(0, held.Node.Rotation);
    }

    [Fact]
    public void Thirty_walkers_pile_up_at_a_standing_tower_and_one_impulse_moves_several()
    {
        Put(new Body { IsKinematic = true }, 0, 2, new BoxCollider { Size = new(2, 4) }, Tower);
        var walkers = Enumerable.Range(0, 30)
            .Select(i => Put(
                new Body { Mass = 50, Freeze = Freeze.Rotation }, 4 + i * 1.2f, 0.9f, new CapsuleCollider { Size = new(0.8f, 1.6f) }, Walkers))
            .ToList();
        for (var i = 0; i < 1000; i++)
            StepWalking(walkers);

        // The tower's right side is at 1 and a walker is 0.4 wide on each side, so one that rests
        // against it stands at 1.4. The limit of 1.3 leaves 0.1 for sinking in.
        Assert.All(walkers, walker => Assert.InRange(walker.Position.X, 1.3f, 40));
        Assert.All(walkers, walker => Assert.InRange(walker.Position.Y, 0.7f, 10));
        // The last walker starts at 4 + 29 * 1.2 = 38.8, so staying below 30 shows that the row
        // has closed up.
        Assert.True(walkers.Max(walker => walker.Position.X) < 30, "they do not press together");

        var before = walkers.Select(walker => walker.Position.X).ToList();
        walkers[0].AddImpulse(new Vector2(2000, 0));
        Steps(10);
        // The impulse gives the first walker a speed of 2000 / 50 = 40. It has to be passed on to
        // others, but not to the whole row of thirty.
        Assert.InRange(walkers.Where((walker, i) => walker.Position.X > before[i] + 0.1f).Count(), 3, 29);
    }

    [Fact]
    public void A_tower_held_at_its_maximum_never_falls_behind_by_more_than_a_step()
    {
        var tower = Put(new Body { Mass = 100, Drag = 1, Freeze = Freeze.Rotation }, 0, 2, new BoxCollider { Size = new(2, 4) }, Tower);
        var walkers = Enumerable.Range(0, 30)
            .Select(i => Put(
                new Body { Mass = 50, Freeze = Freeze.Rotation }, 4 + i, 0.9f, new CapsuleCollider { Size = new(0.8f, 1.6f) }, Walkers))
            .ToList();
        var most = 0f;
        for (var i = 0; i < 1000; i++)
        {
            tower.AddForce(new Vector2(1500, 0));
            most = MathF.Max(most, tower.Position.X);
            // When the crowd has pushed the tower back, it is stopped, made heavier and returned
            // to its farthest place before the next step. The mass closes a tenth of the gap to
            // 10000 each time: 100, 1090, 1981. It drops to 100 as soon as the tower holds its
            // maximum.
            if (tower.Position.X < most)
            {
                tower.Velocity = Vector2.Zero;
                tower.Mass += (100 * 100 - tower.Mass) * 0.1f;
                tower.Position = tower.Position with { X = most };
            }
            else
            {
                tower.Mass = 100;
            }
            StepWalking(walkers);
            Assert.True(tower.Position.X > most - 0.2f, $"at {tower.Position.X} behind {most}");
        }
        Assert.True(most > 1);
    }

    [Fact]
    public void Upper_blocks_fall_with_their_colliders_when_the_middle_one_is_gone()
    {
        var blocks = Enumerable.Range(0, 3)
            .Select(i => new Node($"Block {i}") { new BoxCollider { Offset = new(0, 0.5f) } }.At(0, i))
            .ToList();
        var tower = new Body { GravityScale = 0, Freeze = Freeze.Rotation, Velocity = new(1, 0) };
        _world.Scenes.Put(new Node("Tower") { tower, blocks[0], blocks[1], blocks[2] }.At(0, 10));
        var ball = Put(new Body { GravityScale = 0 }, 5, 12.5f, new CircleCollider { Radius = 0.2f });
        blocks[1].SetActive(false);
        for (var i = 0; i < 5; i++)
        {
            // Five steps of 10 * 0.02 = 0.2 lower the top block by 1, into the gap of the middle
            // one, while the tower moves on by 0.1.
            blocks[2].LocalPosition -= new Vector2(0, 10 * Clock.StepLength);
            Steps(1);
        }

        AssertClose(new Vector2(0.1f, 11), blocks[2].Position);
        Assert.Equal(11.5f, blocks[2].Need<Collider>().Bounds.Center.Y, 3);
        Steps(400);
        // The tower has passed the ball at the height the top block had before. An untouched ball
        // proves that no collider was left up there.
        Assert.Equal(5, ball.Position.X);
        // The ball now waits 2 ahead at the new height. The tower travels 4 in the next 200 steps,
        // so it would overtake a ball that it did not push.
        ball.Position = new Vector2(tower.Position.X + 2, 11.5f);
        Steps(200);
        Assert.True(ball.Position.X > tower.Position.X + 0.6f, "the fallen block does not push");
    }

    [Fact]
    public void An_area_pushes_each_body_in_it_once_a_step()
    {
        var right = Put(new Body { Mass = 2, GravityScale = 0 }, 1, 50, new CircleCollider());
        // A second collider on the same body must not double the push.
        right.Node.Add(new BoxCollider());
        var left = Put(new Body { Mass = 2, GravityScale = 0 }, -1, 50);
        var outside = Put(new Body { GravityScale = 0 }, 4, 50);
        var area = new AreaForce { Force = 100 };
        _world.Scenes.Put(new Node("Blast") { new CircleCollider { Radius = 2, IsTrigger = true }, area }.At(0, 50));

        // Steps runs the physics only, so the area's hook is called by hand. One step gives 100 /
        // 2 * 0.02 = 1, away from the middle for both bodies.
        area.FixedUpdate();
        Steps(1);
        AssertClose(new Vector2(1, 0), right.Velocity);
        AssertClose(new Vector2(-1, 0), left.Velocity);
        area.Angle = 90;
        area.FixedUpdate();
        Steps(1);
        AssertClose(new Vector2(-1, 1), left.Velocity);
        Assert.Equal(Vector2.Zero, outside.Velocity);
    }

    [Fact]
    public void A_running_surface_lifts_what_presses_against_it_over_the_top()
    {
        var capsule = new CapsuleCollider { Size = new(0.9f, 1.8f) };
        var front = Put(new Body { Mass = 50, Freeze = Freeze.All }, 0, 0.9f, capsule, Walkers);
        front.Node.Add(new MovingSurface { Collider = capsule, Speed = -10 });
        var behind = Put(new Body { Mass = 50, Freeze = Freeze.Rotation }, 2, 0.9f, new CapsuleCollider { Size = new(0.8f, 1.6f) }, Walkers);
        var highest = 0f;
        for (var i = 0; i < 300; i++)
        {
            behind.AddForce(new Vector2(-1000, 0));
            _world.Frame();
            highest = MathF.Max(highest, behind.Position.Y);
        }

        // The follower's centre starts at 0.9 and has to rise above the other's top at 1.8,
        // without being flung higher than 6.
        Assert.InRange(highest, 1.8f, 6);
        Assert.True(behind.Position.X < -0.5f, "it did not get over");
    }

    [Fact]
    public void A_listener_hears_each_step_of_a_contact_also_when_it_comes_late()
    {
        var box = new BoxCollider();
        var body = Put(new Body { Freeze = Freeze.Rotation }, 0, 0.6f, box);
        Steps(50);
        var listener = new Listener();
        // The contact with the ground has existed for a while by now, so the listener must also
        // hear of contacts that began before it came.
        body.Node.Add(listener);
        _world.Frame();
        Steps(10);

        // Ten steps give ten calls, and the frame before them may add a few of its own.
        Assert.InRange(listener.Heard.Count, 10, 12);
        Assert.All(listener.Heard, contact => Assert.Equal(("Ground", box), (contact.Other.Node.Name, contact.Own)));
        Assert.Equal(-1, listener.Heard[0].Normal.Y, 3);

        listener.Heard.Clear();
        body.Position = new Vector2(0, 30);
        Steps(2);
        Assert.Empty(listener.Heard);
    }

    [Fact]
    public void A_body_may_be_moved_and_taken_away_in_one_frame()
    {
        var body = Put(new Body { GravityScale = 0 }, 0, 50);

        body.Position = new Vector2(9, 50);
        // The new place is set but not yet stepped when the body leaves the simulation, and it
        // must not be lost on the way.
        body.IsSimulated = false;
        Steps(1);
        body.IsSimulated = true;
        Steps(1);

        AssertClose(new Vector2(9, 50), body.Position);
    }

    [Fact]
    public void Drawing_sees_bodies_between_two_steps_and_code_does_not()
    {
        var body = Put(new Body { GravityScale = 0, Velocity = new(5, 0) }, 0, 50);
        var renderer = new Camera(body.Node);
        _world.Renderer = renderer;
        var places = new List<float>();
        for (var i = 0; i < 20; i++)
        {
            _world.Frame(draw: true);
            places.Add(renderer.Seen);
            // Drawing sees a blended place, but after the frame the code reads the place of the
            // last step again, which is 5 * 0.02 = 0.1 further per step.
            Assert.Equal(_world.Clock.StepCount * 0.1f, body.Position.X, 3);
        }

        // Pictures advance evenly by 5 / 60 although frames and steps differ in length.
        Assert.All(places.Skip(2).Zip(places.Skip(3)), pair => Assert.Equal(5 / 60f, pair.Second - pair.First, 3));
        body.Position = new Vector2(100, 50);
        // A jump made by code must not be blended with the place before it.
        _world.Physics.ShowBetweenSteps();
        Assert.Equal(100, body.Position.X);
    }

    [Fact]
    public void The_same_crowd_moves_the_same_way_again()
    {
        Assert.Equal(Crowd(), Crowd());

        static string Crowd()
        {
            var tests = new BodyTests();
            var walkers = Enumerable.Range(0, 40)
                .Select(i => tests.Put(new Body(), i % 8, 1 + i / 8 * 2, new CapsuleCollider { Size = new(0.8f, 1.6f) }, Walkers))
                .ToList();
            for (var i = 0; i < 200; i++)
                tests.StepWalking(walkers);
            return string.Join(" ", walkers.Select(walker => $"{walker.Position} {walker.Node.Rotation}"));
        }
    }

    [Fact]
    public void Queries_and_steps_make_no_garbage()
    {
        var bodies = Enumerable.Range(0, 50)
            .Select(i => Put(new Body { Mass = 50, Freeze = Freeze.Rotation }, i, 0.9f, new CapsuleCollider { Size = new(0.8f, 1.6f) }, Walkers))
            .ToList();
        var found = new List<Collider>();
        // The first run lets lists and buffers grow to their size, so that only lasting garbage is
        // measured afterwards.
        Play(200);

        Assert.Equal(0, Garbage.Of(() => Play(100)));

        void Play(int steps)
        {
            for (var i = 0; i < steps; i++)
            {
                foreach (var body in bodies)
                {
                    body.Overlap(ContactFilter.Everything, found);
                    body.AddForce(new Vector2(i % 40 < 20 ? 500 : -500, 0));
                }
                _world.Physics.Step();
            }
        }
    }

    private void StepWalking(List<Body> walkers)
    {
        foreach (var walker in walkers)
        {
            // Walkers aim for a speed of 3 to the left. Above it, an impulse brakes them. Below
            // it, the push grows with the square of what is missing: at rest 10 + 3 * 3 / 2 = 14.5
            // as an acceleration. The cap of 100 keeps that square in bounds for a walker thrown
            // far back.
            var excess = -walker.Velocity.X - 3;
            var missing = MathF.Min(-excess, 100);
            if (excess > 0)
                walker.AddImpulse(new Vector2(10 * excess, 0));
            else
                walker.AddForce(new Vector2(-(10 + missing * missing / 2), 2.5f * 3) * walker.Mass);
        }
        Steps(1);
    }

    private void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            _world.Physics.Step();
    }

    private Body Put(Body body, float x, float y, Collider? collider = null, int layer = Things)
    {
        // A body without a collider gets a trigger, so it has a shape for queries and areas but
        // does not bump into anything.
        _world.Scenes.Put(new Node("Body") { body, collider ?? new CircleCollider { IsTrigger = true } }.OnLayer(layer).At(x, y));
        return body;
    }

    private static void AssertClose(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.01f, $"{actual} instead of {expected}");

    private sealed class Listener : Component, IContactListener
    {
        public List<Contact> Heard { get; } = [];

        public void OnContact(Contact contact) => Heard.Add(contact);
    }

    private sealed class Camera(Node node) : IRenderer
    {
        public float Seen { get; private set; }

        public void Draw(World world) => Seen = node.Position.X;
    }
}
