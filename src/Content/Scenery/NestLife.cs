using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Scenery;

/// <summary>Makes a nest breathe, blink, jerk back from hits, crumble as its health goes, and fly to pieces at its end.</summary>
public sealed class NestLife : Component, IUpdate
{
    private const float Stiffness = 190;
    private const float Damping = 11;
    private const float HitPush = 38;
    private const float BreakPush = 190;
    private const float MostPush = 260;
    private const float BlinkSeconds = 0.14f;
    private const float BreathHeld = 0.1f;
    private const float NearlyStill = 0.05f;

    private readonly List<Joint> _joints = [];
    private readonly List<Node> _eyes = [];
    private EntityDamageComponent _damage = null!;
    private Healthable _healthable = null!;
    private float _bend;
    private float _bendSpeed;
    private float _nextBlink;
    private int _state;

    public required Node Back { get; init; }

    public required Node Front { get; init; }

    /// <summary>What shows in each state, on top of the states before.</summary>
    public required IReadOnlyList<IReadOnlyList<Node>> Damage { get; init; }

    public required ParticleSystem Scraps { get; init; }

    /// <summary>Rises from the last state but one on.</summary>
    public required ParticleSystem Smoke { get; init; }

    public void Update()
    {
        var delta = World.Clock.Delta;
        _bendSpeed -= (Stiffness * _bend + Damping * _bendSpeed) * delta;
        _bend += _bendSpeed * delta;
        var time = World.Clock.Time;
        foreach (var joint in _joints)
        {
            var breath = MathF.Sin((time / joint.Seconds + joint.Phase) * MathF.Tau) * joint.Breath;
            joint.Node.LocalRotation = breath + _bend * joint.Bend;
        }
        Blink(time);
    }

    protected override void OnCreate()
    {
        foreach (var figure in new[] { Back, Front })
        {
            AddJoint(figure, "head", 0.9f, 2.4f, 0, -0.32f);
            AddJoint(figure, "jaw", 0.7f, 2.4f, 0.15f, 0.12f);
            AddJoint(figure, "top", 1.1f, 2.4f, 0.2f, -0.4f);
            AddJoint(figure, "horns", 1.5f, 1.9f, 0.3f, -0.9f);
            AddJoint(figure, "flag", 4, 1.3f, 0.1f, -1.6f);
            AddJoint(figure, "awning", 1.4f, 1.7f, 0.4f, -0.8f);
            AddJoint(figure, "shutter", 0.8f, 2, 0.6f, 0.9f);
            AddJoint(figure, "tongue", 3, 1.5f, 0.3f, 0.7f);
            AddJoint(figure, "duck", 5, 2.1f, 0.2f, -1.2f);
            AddJoint(figure, "door", 1.2f, 1.8f, 0.5f, 1.1f);
            AddJoint(figure, "flies", 9, 1.1f, 0, 0.4f);
            if (figure.Find("eyes") is { } eyes)
                _eyes.Add(eyes);
        }
        Front.Add(new Node("Scraps") { Scraps }.At(0, 3.2f));
        Front.Add(new Node("Smoke") { Smoke }.At(0.9f, 4.3f));
        _healthable = Node.Need<Healthable>();
        _damage = Node.Need<EntityDamageComponent>();
    }

    protected override void OnStart()
    {
        _damage.OnDamageTaken += OnHit;
        _healthable.OnDied += FlyToPieces;
        _healthable.OnDied += () => HoldBreath(World).Forget();
    }

    private void AddJoint(Node figure, string name, float breath, float seconds, float phase, float bend)
    {
        if (figure.Find(name) is { } node)
            _joints.Add(new Joint(node, breath, seconds, phase, bend));
    }

    private void OnHit(DamageData damageData)
    {
        var health = _healthable.HealthComponent;
        if (!health.IsAlive)
            return;
        _bendSpeed = Math.Min(_bendSpeed + HitPush, MostPush);
        var state = (int)((1 - health.Health / health.CurrentFullHealth) * (Damage.Count + 1));
        while (_state < Math.Min(state, Damage.Count))
            Crumble(Damage[_state++]);
    }

    private void Crumble(IReadOnlyList<Node> marks)
    {
        foreach (var mark in marks)
            mark.SetActive(true);
        _bendSpeed = BreakPush;
        Scraps.Play();
        if (_state == Damage.Count - 1)
            Smoke.Play();
        World.Events.Add(Node.Name, "crumbles", _state);
    }

    private void Blink(float time)
    {
        if (time > _nextBlink + BlinkSeconds)
            _nextBlink = time + World.LooksRandom.Range(1.2f, 3.6f);
        var isShut = time > _nextBlink;
        foreach (var eyes in _eyes)
            eyes.LocalScale = new Vector2(1, isShut ? 0.12f : 1);
    }

    /// <summary>Every part becomes a piece of its own, with the marks that it bears.</summary>
    private void FlyToPieces()
    {
        var center = Front.Position + new Vector2(0, 2);
        var marks = Damage.SelectMany(static state => state).Where(static mark => mark.ActiveSelf).ToLookup(static mark => mark.Parent);
        foreach (var part in Front.GetAllInChildren<SpriteView>().Select(static view => view.Node).Distinct().Except(marks.SelectMany(static mark => mark)))
        {
            var piece = new Node(part.Name) { new SortingGroup { Order = OrderInLayerConstants.EnemyTowerFrontWall }, new Debris(center) };
            foreach (var view in marks[part].Prepend(part).SelectMany(static node => node.Components.OfType<SpriteView>()))
                piece.Add(new SpriteView { Sprite = view.Sprite, Order = view.Order });
            (piece.LocalPosition, piece.LocalRotation) = (part.Position, part.Rotation);
            World.Scenes.Put(piece, Node.Parent);
        }
    }

    /// <summary>Time nearly stands still for a few frames, so that the last blow is felt.</summary>
    private static async Task HoldBreath(World world)
    {
        var clock = world.Clock;
        if (clock.Scale != 1)
            return;
        clock.Scale = NearlyStill;
        await world.Waits.RealSeconds(BreathHeld);
        // Whoever paused the game meanwhile will return to the pace that he found.
        await world.Waits.Until(() => clock.Scale != 0);
        if (clock.Scale == NearlyStill)
            clock.Scale = 1;
    }

    /// <param name="Node">What turns.</param>
    /// <param name="Breath">How far, by itself.</param>
    /// <param name="Seconds">How long a breath takes.</param>
    /// <param name="Phase">Where in the breath it is at first.</param>
    /// <param name="Bend">How far for each degree that a hit bends the nest.</param>
    private readonly record struct Joint(Node Node, float Breath, float Seconds, float Phase, float Bend);
}
