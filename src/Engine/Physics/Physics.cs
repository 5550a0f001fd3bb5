using nkast.Aether.Physics2D;
using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;
using AetherVector = nkast.Aether.Physics2D.Common.Vector2;
using AetherWorld = nkast.Aether.Physics2D.Dynamics.World;

namespace Engine;

/// <summary>Bodies, colliders, contacts and queries.</summary>
public sealed partial class Physics
{
    private readonly World _world;
    private readonly List<Body> _bodies = [];
    private readonly List<Body> _movedBodies = [];
    private readonly List<Collider> _movedColliders = [];
    private readonly List<Contact> _touched = [];
    private readonly List<(IContactListener Listener, Contact Contact)> _news = [];
    private int _order;

    // The continuous pass makes garbage for each body on static ground; shots are queries and roads are thick.
    static Physics() => Settings.ContinuousPhysics = false;

    internal Physics(World world)
    {
        _world = world;
        Simulation.Add(Ground);
    }

    /// <summary>Which layers bump into each other; all do until the game says otherwise.</summary>
    public CollisionTable Collisions
    {
        get;
        set
        {
            field = value;
            foreach (var body in Simulation.BodyList)
            {
                foreach (var fixture in body.FixtureList)
                    ((Collider)fixture.Tag).NoteChange();
            }
        }
    } = CollisionTable.Everything();

    internal AetherWorld Simulation { get; } = new(AetherVector.Zero);

    /// <summary>Never moves and has no shape: rails lie on it.</summary>
    internal AetherBody Ground { get; } = new();

    internal ColliderTree Tree { get; } = new();

    internal void Step()
    {
        CatchUp();
        foreach (var body in _bodies)
            body.Prepare();
        Simulation.Step(Clock.StepLength);
        foreach (var body in _bodies)
            body.Follow();
        TellContacts();
    }

    /// <summary>Moves nodes to where they are seen between two steps; code reads only stepped places.</summary>
    internal void ShowBetweenSteps()
    {
        CatchUp();
        foreach (var body in _bodies)
            body.ShowBetween(_world.Clock.StepFraction);
    }

    internal void ShowSteps()
    {
        foreach (var body in _bodies)
            body.ShowStep();
    }

    internal void Add(Body body)
    {
        _bodies.Add(body);
        Simulation.Add(body.Carrier);
    }

    internal void Remove(Body body)
    {
        _bodies.Remove(body);
        Simulation.Remove(body.Carrier);
    }

    internal void NoteChange(Body body) => _movedBodies.Add(body);

    internal void NoteChange(Collider collider) => _movedColliders.Add(collider);

    internal int NextOrder() => ++_order;

    /// <summary>Takes over all that code changed since the last query or step.</summary>
    private void CatchUp()
    {
        for (var i = 0; i < _movedBodies.Count; i++)
            _movedBodies[i].CatchUp();
        _movedBodies.Clear();
        for (var i = 0; i < _movedColliders.Count; i++)
            _movedColliders[i].CatchUp();
        _movedColliders.Clear();
    }

    /// <summary>Listeners may change anything, so all contacts are read before the first is told.</summary>
    private void TellContacts()
    {
        foreach (var listener in _world.Hooks.ContactListeners)
        {
            CollectContacts(((Component)listener).Node, _touched);
            foreach (var contact in _touched)
                _news.Add((listener, contact));
            _touched.Clear();
        }
        foreach (var news in _news)
        {
            if (((Component)news.Listener).IsActiveAndEnabled)
                _world.Log.Guard(news, static news => news.Listener.OnContact(news.Contact));
        }
        _news.Clear();
    }

    private static void CollectContacts(Node node, List<Contact> found)
    {
        if (node.Get<Body>() is { } body)
        {
            foreach (var collider in body.Parts)
                collider.CollectContacts(found);
            return;
        }
        foreach (var component in node.ComponentList)
        {
            if (component is Collider collider)
                collider.CollectContacts(found);
        }
    }
}
