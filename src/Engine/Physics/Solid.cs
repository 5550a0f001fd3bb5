using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;
using Vector2 = System.Numerics.Vector2;

namespace Engine;

/// <summary>The part of a solid collider that pushes and is pushed: a shape on a simulated body.</summary>
internal sealed class Solid
{
    // Shapes that moved less keep their place on the body, so that rounding never counts as motion.
    private const float Tolerance = 1e-3f;

    private readonly AetherBody _carrier;
    private readonly Fixture _fixture;
    private readonly Vector2[] _points;
    private float _radius;

    public Solid(Collider collider, Hull hull, AetherBody carrier)
    {
        _carrier = carrier;
        _points = new Vector2[hull.Points.Length];
        ReadPoints(hull);
        _fixture = new Fixture(CreateShape()) { Tag = collider };
        carrier.Add(_fixture);
    }

    /// <summary>Brings the shape to where the collider is now; false if it was there.</summary>
    public bool Follow(Hull hull)
    {
        if (!ReadPoints(hull))
            return false;
        if (_fixture.Shape is CircleShape circle)
        {
            circle.Position = _points[0].ToAether();
            circle.Radius = _radius;
        }
        else
        {
            Reshape((PolygonShape)_fixture.Shape);
        }
        _carrier.SetTransform(_carrier.Position, _carrier.Rotation);
        return true;
    }

    public void Meet(int layer, LayerMask others, float friction)
    {
        var category = (Category)(1 << layer);
        if (_fixture.CollisionCategories != category)
            _fixture.CollisionCategories = category;
        if (_fixture.CollidesWith != (Category)others.Bits)
            _fixture.CollidesWith = (Category)others.Bits;
        _fixture.Friction = friction;
    }

    public void CollectContacts(List<Contact> found)
    {
        for (var edge = _carrier.ContactList; edge != null; edge = edge.Next)
        {
            var contact = edge.Contact;
            var isFirst = contact.FixtureA == _fixture;
            if (!contact.IsTouching || (!isFirst && contact.FixtureB != _fixture))
                continue;
            contact.GetWorldManifold(out var normal, out _);
            var other = isFirst ? contact.FixtureB : contact.FixtureA;
            found.Add(new Contact(
                (Collider)_fixture.Tag, (Collider)other.Tag, isFirst ? normal.ToNumerics() : -normal.ToNumerics()));
        }
    }

    public void MoveSurface(float speed, LayerMask layers)
    {
        for (var edge = _carrier.ContactList; edge != null; edge = edge.Next)
        {
            var contact = edge.Contact;
            var isFirst = contact.FixtureA == _fixture;
            if (!isFirst && contact.FixtureB != _fixture)
                continue;
            var other = (Collider)(isFirst ? contact.FixtureB : contact.FixtureA).Tag;
            if (layers.Has(other.Node.Layer) && other.Body != null)
                contact.TangentSpeed = speed;
        }
    }

    public void Remove()
    {
        _carrier.Remove(_fixture);
        // The library's tree remembers what has left it, and would keep the collider's whole scene in memory.
        _fixture.Tag = null;
    }

    private bool ReadPoints(Hull hull)
    {
        var hasChanged = MathF.Abs(_radius - hull.Radius) > Tolerance;
        for (var i = 0; i < _points.Length; i++)
        {
            var point = _carrier.GetLocalPoint(hull.Points[i].ToAether()).ToNumerics();
            hasChanged |= Vector2.DistanceSquared(point, _points[i]) > Tolerance * Tolerance;
        }
        if (!hasChanged)
            return false;
        _radius = hull.Radius;
        for (var i = 0; i < _points.Length; i++)
            _points[i] = _carrier.GetLocalPoint(hull.Points[i].ToAether()).ToNumerics();
        return true;
    }

    private Shape CreateShape()
    {
        if (_points.Length == 1)
            return new CircleShape(_radius, 1) { Position = _points[0].ToAether() };
        var corners = new Vertices();
        for (var i = 0; i < CornerCount; i++)
            corners.Add(Corner(i).ToAether());
        return new PolygonShape(corners, 1);
    }

    /// <summary>Writes the corners in place, because new ones would be garbage in every frame of a falling block.</summary>
    private void Reshape(PolygonShape shape)
    {
        for (var i = 0; i < CornerCount; i++)
            shape.Vertices[i] = Corner(i).ToAether();
        for (var i = 0; i < CornerCount; i++)
        {
            var side = Vector2.Normalize(shape.Vertices.NextVertex(i).ToNumerics() - shape.Vertices[i].ToNumerics());
            shape.Normals[i] = new Vector2(side.Y, -side.X).ToAether();
        }
        // Setting the density makes the shape measure itself again.
        shape.Density = 1;
    }

    private int CornerCount => _points.Length == 2 ? 8 : 4;

    private Vector2 Corner(int index) => _points.Length == 2 ? CapsuleCorner(index) : BoxCorner(index);

    /// <summary>Corners run counter-clockwise, also on a mirrored node.</summary>
    private Vector2 BoxCorner(int index)
    {
        var isMirrored = Lines.Cross(_points[1] - _points[0], _points[2] - _points[1]) < 0;
        return _points[isMirrored ? 3 - index : index];
    }

    /// <summary>Four corners round each end, so that the sides and tips touch the true capsule.</summary>
    private Vector2 CapsuleCorner(int index)
    {
        var axis = _points[1] - _points[0];
        var turn = axis == Vector2.Zero ? 0 : Angles.Of(axis) - 90;
        var corner = Angles.Direction(turn + 22.5f + 45 * index) * (_radius / MathF.Cos(22.5f * Angles.ToRadians));
        return (index < 4 ? _points[1] : _points[0]) + corner;
    }
}
