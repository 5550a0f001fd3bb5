using System.Numerics;
using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Engine;

/// <summary>
/// A shape that queries find and that, unless it is a trigger, other things bump into. It belongs to the nearest
/// <see cref="Engine.Body"/> above it and may move on it; without one it stands where its node stands.
/// </summary>
public abstract class Collider : Component
{
    private readonly Hull _hull = new();
    private AetherBody? _ownCarrier;
    private Solid? _solid;
    private int _place = -1;
    private bool _isRunning;
    private bool _isStale;

    private protected Collider()
    {
    }

    /// <summary>A trigger is found by queries but pushes nothing.</summary>
    public bool IsTrigger
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>The middle of the shape in the space of its node.</summary>
    public Vector2 Offset
    {
        get;
        set => Set(ref field, value);
    }

    public float Friction
    {
        get;
        set => Set(ref field, value);
    } = 0.4f;

    /// <summary>The body that carries the collider, if one does.</summary>
    public Body? Body { get; private set; }

    public Bounds Bounds => CurrentHull.Bounds;

    /// <summary>Whether queries can find it: it is enabled, active, and its body is simulated.</summary>
    public bool IsPresent => _place >= 0;

    /// <summary>The place in every list of results.</summary>
    internal int Order { get; private set; }

    internal Hull CurrentHull
    {
        get
        {
            if (_isStale || !IsPresent)
                Outline(_hull, Node.ToWorld);
            return _hull;
        }
    }

    /// <summary>Finds what overlaps this collider, other than parts of its own body; nothing while it is not present.</summary>
    public int Overlap(ContactFilter filter, List<Collider> found)
    {
        found.Clear();
        if (IsPresent)
            World.Physics.Overlap(this, filter, found);
        return found.Count;
    }

    /// <summary>Adds the solid colliders that touched this one in the last physics step.</summary>
    public void CollectContacts(List<Contact> found) => _solid?.CollectContacts(found);

    internal void MoveSurface(float speed, LayerMask layers) => _solid?.MoveSurface(speed, layers);

    protected override void OnEnable()
    {
        _isRunning = true;
        FindBody();
        UpdatePresence();
    }

    protected override void OnDisable()
    {
        _isRunning = false;
        UpdatePresence();
        Body?.Remove(this);
        Body = null;
    }

    private protected override void OnAttached() => Node.PlaceOrLayerChanged += NoteChange;

    /// <summary>Writes the shape in the world.</summary>
    private protected abstract void Outline(Hull hull, in Matrix3x2 toWorld);

    private protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        NoteChange();
    }

    /// <summary>Has the collider look at its node, its body and its own values again before the next query or step.</summary>
    internal void NoteChange()
    {
        if (!_isRunning || _isStale)
            return;
        _isStale = true;
        World.Physics.NoteChange(this);
    }

    internal void CatchUp()
    {
        _isStale = false;
        if (!_isRunning)
            return;
        FindBody();
        UpdatePresence();
        if (IsPresent)
            FollowNode();
    }

    internal void UpdatePresence()
    {
        var isPresent = _isRunning && Body is null or { IsPresent: true };
        if (isPresent == IsPresent)
            return;
        if (isPresent)
            Appear();
        else
            Vanish();
    }

    private void FindBody()
    {
        var body = Node.GetInParents<Body>();
        if (body is { IsGone: true })
            body = null;
        if (body == Body)
            return;
        RemoveSolid();
        Body?.Remove(this);
        Body = body;
        Body?.Add(this);
    }

    private void Appear()
    {
        if (Order == 0)
            Order = World.Physics.NextOrder();
        Outline(_hull, Node.ToWorld);
        _place = World.Physics.Tree.Add(this, _hull.Bounds);
        UpdateSolid();
    }

    private void Vanish()
    {
        World.Physics.Tree.Remove(_place);
        _place = -1;
        RemoveSolid();
    }

    private void FollowNode()
    {
        Outline(_hull, Node.ToWorld);
        World.Physics.Tree.Move(_place, _hull.Bounds);
        UpdateSolid();
    }

    private void UpdateSolid()
    {
        if (IsTrigger || !_hull.HasArea)
        {
            RemoveSolid();
            return;
        }
        if (Body == null)
            PlaceOwnCarrier();
        if (_solid == null)
        {
            _solid = new Solid(this, _hull, Body?.Carrier ?? _ownCarrier!);
            Body?.ForgetMass();
        }
        else if (_solid.Follow(_hull))
        {
            Body?.ForgetMass();
        }
        _solid.Meet(Node.Layer, World.Physics.Collisions[Node.Layer], Friction);
    }

    private void RemoveSolid()
    {
        if (_solid == null)
            return;
        _solid.Remove();
        _solid = null;
        Body?.ForgetMass();
        if (_ownCarrier != null)
            World.Physics.Simulation.Remove(_ownCarrier);
        _ownCarrier = null;
    }

    private void PlaceOwnCarrier()
    {
        if (_ownCarrier == null)
        {
            _ownCarrier = new AetherBody();
            World.Physics.Simulation.Add(_ownCarrier);
        }
        var (position, rotation) = (Node.Position.ToAether(), Node.Rotation * Angles.ToRadians);
        if (_ownCarrier.Position != position || _ownCarrier.Rotation != rotation)
            _ownCarrier.SetTransform(position, rotation);
    }
}
