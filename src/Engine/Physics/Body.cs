using System.Numerics;
using nkast.Aether.Physics2D.Dynamics;
using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Engine;

/// <summary>
/// Makes a node move by force and bump into others. The node follows its body after each physics step;
/// a place given to the node or the body by code counts at once.
/// </summary>
public sealed class Body : Component
{
    private const float Gravity = -9.81f;

    private Vector2 _force;
    private Vector2? _goal;
    private Vector2 _keptVelocity;
    private Place _before;
    private Place _now;
    private (Vector2 Position, float Rotation) _stepped;
    private Rail? _rail;
    private bool _isRunning;
    private bool _isStale;
    private bool _isFollowing;
    private bool _hasMass;

    /// <summary>Moves only by its velocity: neither forces nor other bodies change it.</summary>
    public bool IsKinematic { get; set; }

    public Vector2 Velocity
    {
        get => Carrier.LinearVelocity.ToNumerics();
        set => Carrier.LinearVelocity = value.ToAether();
    }

    /// <summary>Degrees a second.</summary>
    public float AngularVelocity
    {
        get => Carrier.AngularVelocity * Angles.ToDegrees;
        set => Carrier.AngularVelocity = value * Angles.ToRadians;
    }

    public float Mass
    {
        get;
        set
        {
            _hasMass &= field == value;
            field = value;
        }
    } = 1;

    /// <summary>The part of its velocity that the body loses in a second.</summary>
    public float Drag
    {
        get => Carrier.LinearDamping;
        set => Carrier.LinearDamping = value;
    }

    public float GravityScale { get; set; } = 1;

    public Freeze Freeze { get; set; }

    /// <summary>Off, the body rests where it is, and neither queries nor other bodies meet its colliders.</summary>
    public bool IsSimulated
    {
        get;
        set
        {
            field = value;
            if (_isRunning)
                UpdatePresence();
        }
    } = true;

    public Vector2 Position
    {
        get => Node.Position;
        set => Node.Position = value;
    }

    /// <summary>Where it is seen in this frame, between the last two steps: for what is to glide along with it.</summary>
    public Vector2 ShownPosition =>
        _isStale || !IsPresent ? Position : Vector2.Lerp(_before.Position, _now.Position, World.Clock.StepFraction);

    internal List<Collider> Parts { get; } = [];

    internal bool IsPresent { get; private set; }

    internal AetherBody Carrier { get; } = new() { BodyType = BodyType.Dynamic, SleepingAllowed = false };

    /// <summary>Pushes during the next step.</summary>
    public void AddForce(Vector2 force) => _force += force;

    /// <summary>Changes the velocity at once, a heavy body's less.</summary>
    public void AddImpulse(Vector2 impulse)
    {
        if (!IsKinematic)
            Velocity += impulse / Mass;
    }

    /// <summary>Goes there during the next step, pushing what is in the way.</summary>
    public void MoveTo(Vector2 position) => _goal = position;

    /// <summary>Finds what overlaps any collider of this body.</summary>
    public int Overlap(ContactFilter filter, List<Collider> found)
    {
        found.Clear();
        if (IsPresent)
            World.Physics.Overlap(this, filter, found);
        return found.Count;
    }

    /// <summary>Colliders that woke before this body find it now.</summary>
    protected override void OnCreate()
    {
        foreach (var collider in Node.GetAllInChildren<Collider>())
            collider.NoteChange();
    }

    protected override void OnEnable()
    {
        _isRunning = true;
        UpdatePresence();
    }

    protected override void OnDisable()
    {
        _isRunning = false;
        UpdatePresence();
    }

    protected override void OnDestroy()
    {
        foreach (var collider in Parts)
            collider.NoteChange();
    }

    private protected override void OnAttached() => Node.PlaceOrLayerChanged += NoteChange;

    internal void Add(Collider collider) => Parts.Add(collider);

    internal void Remove(Collider collider) => Parts.Remove(collider);

    /// <summary>Has the mass spread anew over the colliders before the next step.</summary>
    internal void ForgetMass() => _hasMass = false;

    /// <summary>Takes over a place that code gave the node.</summary>
    internal void CatchUp()
    {
        _isStale = false;
        if (!IsPresent)
            return;
        var place = new Place(Node.Position, Node.Rotation, Vector2.One);
        _ = Node.ToWorld;
        if (IsNear(place, _now))
            return;
        Carrier.SetTransform(place.Position.ToAether(), place.Rotation * Angles.ToRadians);
        _before = _now = place;
        _rail?.MoveTo(place.Position);
    }

    internal void Prepare()
    {
        UpdateKind();
        UpdateRail();
        if (!_hasMass)
            SpreadMass();
        var velocity = Velocity;
        if (!IsKinematic)
            velocity += (new Vector2(0, Gravity * GravityScale) + _force / Mass) * Clock.StepLength;
        _force = default;
        _keptVelocity = velocity;
        if (_goal is { } goal)
            velocity = (goal - _now.Position) / Clock.StepLength;
        Velocity = Thaw(velocity);
    }

    /// <summary>Has the node follow after a step.</summary>
    internal void Follow()
    {
        if (_goal != null)
            Velocity = _keptVelocity;
        _goal = null;
        if ((Freeze & Freeze.Position) != 0)
            HoldFrozen();
        _before = _now;
        var position = Carrier.Position.ToNumerics();
        var hasTurned = Carrier.Rotation != _before.Rotation * Angles.ToRadians;
        _now = new Place(position, hasTurned ? Angles.Positive(Carrier.Rotation * Angles.ToDegrees) : _before.Rotation, Vector2.One);
        if (_now != _before)
            Show(_now);
    }

    /// <summary>Puts the node between the last two steps, as far as the frame lies between them.</summary>
    internal void ShowBetween(float part)
    {
        if (_before == _now)
            return;
        _stepped = (Node.LocalPosition, Node.LocalRotation);
        Show(new Place(
            Vector2.Lerp(_before.Position, _now.Position, part),
            Angles.Blend(_before.Rotation, _now.Rotation, part),
            Vector2.One));
    }

    internal void ShowStep()
    {
        if (_before == _now)
            return;
        _isFollowing = true;
        (Node.LocalPosition, Node.LocalRotation) = _stepped;
        _ = Node.ToWorld;
        _isFollowing = false;
    }

    private void Show(Place place)
    {
        _isFollowing = true;
        Node.Position = place.Position;
        Node.Rotation = place.Rotation;
        // Reading the place makes the node tell of its next change.
        _ = Node.ToWorld;
        _isFollowing = false;
    }

    private void NoteChange()
    {
        if (!IsPresent || _isStale || _isFollowing)
            return;
        _isStale = true;
        World.Physics.NoteChange(this);
    }

    private void UpdatePresence()
    {
        var isPresent = _isRunning && IsSimulated;
        if (isPresent == IsPresent)
            return;
        IsPresent = isPresent;
        // The simulation wants a body to be in it while its shapes change.
        if (isPresent)
        {
            (_force, _goal) = (default, null);
            World.Physics.Add(this);
            CatchUp();
        }
        foreach (var collider in Parts)
            collider.UpdatePresence();
        if (isPresent)
            return;
        _rail?.Remove();
        _rail = null;
        World.Physics.Remove(this);
    }

    /// <summary>A body frozen in both directions stands like a wall, which the solver only knows as kinematic.</summary>
    private void UpdateKind()
    {
        var kind = IsKinematic || (Freeze & Freeze.Position) == Freeze.Position ? BodyType.Kinematic : BodyType.Dynamic;
        var isFixed = (Freeze & Freeze.Rotation) != 0;
        if (Carrier.BodyType == kind && Carrier.FixedRotation == isFixed)
            return;
        Carrier.BodyType = kind;
        Carrier.FixedRotation = isFixed;
        _hasMass = false;
    }

    private void UpdateRail()
    {
        var frozen = Carrier.BodyType == BodyType.Dynamic ? Freeze & Freeze.Position : Freeze.None;
        if (frozen == (_rail?.Frozen ?? Freeze.None))
            return;
        _rail?.Remove();
        _rail = frozen == Freeze.None
            ? null
            : new Rail(World.Physics.Simulation, World.Physics.Ground, Carrier, frozen);
    }

    private void SpreadMass()
    {
        _hasMass = true;
        if (Carrier.BodyType != BodyType.Dynamic)
            return;
        Carrier.ResetMassData();
        var inertia = Carrier.Inertia * Mass / Carrier.Mass;
        Carrier.Mass = Mass;
        if (!Carrier.FixedRotation && inertia > 0)
            Carrier.Inertia = inertia;
    }

    /// <summary>Under a moving parent a place comes back with a rounding error, which is no move.</summary>
    private static bool IsNear(Place a, Place b) =>
        Vector2.DistanceSquared(a.Position, b.Position) < 1e-8f && MathF.Abs(Angles.Between(a.Rotation, b.Rotation)) < 1e-3f;

    private Vector2 Thaw(Vector2 velocity) => new(
        (Freeze & Freeze.X) != 0 ? 0 : velocity.X,
        (Freeze & Freeze.Y) != 0 ? 0 : velocity.Y);

    private void HoldFrozen()
    {
        var position = Carrier.Position.ToNumerics();
        var held = new Vector2(
            (Freeze & Freeze.X) != 0 ? _now.Position.X : position.X,
            (Freeze & Freeze.Y) != 0 ? _now.Position.Y : position.Y);
        if (held != position)
            Carrier.SetTransform(held.ToAether(), Carrier.Rotation);
        Velocity = Thaw(Velocity);
    }
}
