/*
 * Checks which colliders the overlap and ray queries find, and in what order. Nodes are put into a
 * fresh world and queried straight away, mostly without a frame or a step, since a query must see
 * the current state. The queries write their results into one shared list, and each replaces what
 * the last one left there, so the list has to be read before the next call, including one through
 * IsFoundAt.
 */
using System.Numerics;

namespace Engine.Tests.Physics;

public class QueryTests
{
    private readonly World _world = new();
    private readonly List<Collider> _found = [];

    /// <summary>
    /// The offsets are seen from the middle of a box of 2 by 2, whose corner is at (1, 1). The
    /// circle at 1.8 is 0.8 * 1.414 = 1.13 away from it and misses, the one at 1.6 is 0.85 away and
    /// hits. The standing capsule's lower end is centred at (1.45, 1.4), 0.6 from the corner with a
    /// radius of 0.5. Comparing only the bounds would get the first and the fourth row wrong.
    /// </summary>
    public static TheoryData<string, Collider, bool> Shapes => new()
    {
        { "a circle beside the corner of the box", new CircleCollider { Offset = new(1.8f, 1.8f), Radius = 1 }, false },
        { "a circle over the corner", new CircleCollider { Offset = new(1.6f, 1.6f), Radius = 1 }, true },
        { "a circle inside", new CircleCollider { Radius = 0.1f }, true },
        { "a capsule whose round end passes the corner", new CapsuleCollider { Offset = new(1.45f, 2.4f), Size = new(1, 3) }, false },
        { "a capsule that lies and reaches in", new CapsuleCollider { Offset = new(2.4f, 0), Size = new(3, 1), Lies = true }, true },
        { "the same capsule standing", new CapsuleCollider { Offset = new(2.4f, 0), Size = new(1, 3) }, false },
        { "a box round everything", new BoxCollider { Size = new(9, 9) }, true },
        { "a box beside", new BoxCollider { Offset = new(1.6f, 0) }, false },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void Shapes_are_tested_exactly(string shape, Collider collider, bool overlaps)
    {
        _world.Scenes.Put(new Node(shape) { collider }.At(5, 3));

        Assert.Equal(overlaps ? 1 : 0, _world.Physics.OverlapBox(new(5, 3), new(2, 2), 0, ContactFilter.Everything, _found));
        // A quarter turn maps the square onto itself, so the answer must stay the same.
        Assert.Equal(overlaps ? 1 : 0, _world.Physics.OverlapBox(new(5, 3), new(2, 2), 90, ContactFilter.Everything, _found));
    }

    [Fact]
    public void A_turned_box_meets_what_lies_at_its_tip()
    {
        Put("Post", new BoxCollider { Size = new(0.2f, 0.2f) }, 1.3f, 0);

        Assert.Equal(0, _world.Physics.OverlapBox(default, new(2, 2), 0, ContactFilter.Everything, _found));
        // The post begins at 1.2. The straight box ends at 1, but turned by 45 degrees its tip
        // reaches 1.41.
        Assert.Equal(1, _world.Physics.OverlapBox(default, new(2, 2), 45, ContactFilter.Everything, _found));
    }

    [Fact]
    public void Every_change_by_code_counts_in_the_next_query()
    {
        var parent = _world.Scenes.Spawn("Parent");
        var box = new BoxCollider();
        var body = new Body { GravityScale = 0 };
        var node = _world.Scenes.Put(new Node("Thing") { body, new Node("Part") { box }.At(1, 0) }, parent);
        Assert.True(IsFoundAt(1, 0));

        parent.LocalPosition = new Vector2(10, 0);
        Assert.True(IsFoundAt(11, 0));
        node.LocalScale = new Vector2(-1, 1);
        // The mirrored scale turns the part's 1 into -1, so it lies at 10 - 1 = 9.
        Assert.True(IsFoundAt(9, 0));
        box.Offset = new Vector2(0, 5);
        Assert.True(IsFoundAt(9, 5));
        box.Node.Layer = 3;
        Assert.Equal(0, _world.Physics.OverlapCircle(new(9, 5), 0.1f, ContactFilter.Of(0), _found));
        Assert.Equal(1, _world.Physics.OverlapCircle(new(9, 5), 0.1f, ContactFilter.Of(3), _found));
        box.Node.SetParent(null);
        // Without its parents the node keeps its local place (1, 0). With the offset of (0, 5)
        // that makes (1, 5), and no body is left above it.
        Assert.True(IsFoundAt(1, 5));
        Assert.Null(box.Body);
    }

    [Fact]
    public void What_is_off_is_never_found()
    {
        var box = new BoxCollider();
        var body = new Body();
        var node = _world.Scenes.Put(new Node("Thing") { box, body });

        AssertHidden(() => box.Enabled = false, () => box.Enabled = true);
        AssertHidden(() => body.IsSimulated = false, () => body.IsSimulated = true);
        AssertHidden(() => node.SetActive(false), () => node.SetActive(true));
        node.Destroy();
        // A destroyed node can still be found until the frame ends.
        Assert.True(IsFoundAt(0, 0));
        _world.Frame();
        Assert.False(IsFoundAt(0, 0));

        void AssertHidden(Action hide, Action show)
        {
            hide();
            Assert.False(IsFoundAt(0, 0));
            show();
            Assert.True(IsFoundAt(0, 0));
        }
    }

    [Fact]
    public void Results_come_in_the_order_of_appearance_and_leave_out_the_asker()
    {
        var names = Enumerable.Range(0, 40).Select(i => $"{i}").ToList();
        foreach (var name in names)
            Put(name, new BoxCollider(), float.Parse(name) % 7 * 0.1f, 0);
        var own = new BoxCollider { Size = new(3, 3), IsTrigger = true };
        var body = new Body();
        _world.Scenes.Put(new Node("Asker") { body, own, new CircleCollider() });

        // The asker's second collider, the circle, overlaps too but belongs to the same body and
        // is left out.
        own.Overlap(ContactFilter.Everything, _found);
        Assert.Equal(names, _found.Select(collider => collider.Node.Name));
        body.Overlap(ContactFilter.Everything, _found);
        Assert.Equal(names, _found.Select(collider => collider.Node.Name));
        _world.Physics.OverlapCircle(default, 0.1f, new ContactFilter(LayerMask.All, FindsTriggers: false), _found);
        Assert.DoesNotContain(own, _found);
    }

    [Fact]
    public void A_ray_meets_the_nearest_first()
    {
        Put("Far", new BoxCollider(), 8, 0);
        Put("Near", new CapsuleCollider { Size = new(1, 3) }, 3, 1.2f);
        Put("Ball", new CircleCollider { Radius = 1 }, 5, 0);
        Put("Above", new BoxCollider(), 4, 3);
        Put("Behind", new BoxCollider(), -2, 0);
        var hits = new List<RayHit>();

        // The direction has a length of 2, yet distances come out in units of the world.
        _world.Physics.CastRay(default, new Vector2(2, 0), 20, ContactFilter.Everything, hits);

        Assert.Equal(["Near", "Ball", "Far"], hits.Select(hit => hit.Collider.Node.Name));
        // The capsule's lower end is centred at (3, 0.2) with a radius of 0.5, so the ray enters
        // it at 3 - sqrt(0.25 - 0.04) = 2.5417.
        Assert.Equal(2.5417f, hits[0].Distance, 3);
        Assert.Equal(new Vector2(4, 0), hits[1].Point);
        // The ball begins at 4, just beyond a ray of 3.9.
        Assert.Equal(1, _world.Physics.CastRay(default, Vector2.UnitX, 3.9f, ContactFilter.Everything, hits));
    }

    private bool IsFoundAt(float x, float y) =>
        _world.Physics.OverlapCircle(new(x, y), 0.1f, ContactFilter.Everything, _found) > 0;

    private void Put(string name, Collider collider, float x, float y) =>
        _world.Scenes.Put(new Node(name) { collider }.At(x, y));
}
