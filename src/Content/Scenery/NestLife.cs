using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Scenery;

/// <summary>Makes a nest breathe, gape, blink, jerk back from hits, crumble as its health goes, and fly to pieces at its end.</summary>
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
    private const float GapesEvery = 2.9f;
    private const int ScrapsAtTheEnd = 12;

    /// <summary>How the parts move, by their names; the others only follow what carries them.</summary>
    private static readonly Dictionary<string, Sway> Sways = new (string Parts, Sway Sway)[]
    {
        ("head", new(0.9f, 2.4f, 0, -0.32f, Gape: -5)),
        ("jaw", new(0.7f, 2.4f, 0.15f, 0.12f, Gape: 1)),
        ("top", new(1.3f, 2.4f, 0.2f, -0.4f, Gape: -1.5f)),
        ("horns horn pipe tail", new(2, 1.9f, 0.3f, -0.9f)),
        ("flag comb washing", new(4, 1.3f, 0.1f, -1.6f)),
        ("awning brows nose", new(1.4f, 1.7f, 0.4f, -0.8f)),
        ("shutter door", new(1, 1.9f, 0.55f, 1)),
        ("tongue beard bib", new(4, 1.5f, 0.3f, 0.7f, Gape: 4)),
        ("duck cow lodger lookout soup arm arm-front", new(5, 2.1f, 0.2f, -1.2f)),
        ("flies", new(9, 1.1f, 0, 0.4f)),
    }.SelectMany(static row => row.Parts.Split(' ').Select(part => (part, row.Sway))).ToDictionary();

    private readonly List<(Node Node, Sway Sway)> _joints = [];
    private readonly List<Node> _eyes = [];
    private EnemyTower _tower = null!;
    private float _bend;
    private float _bendSpeed;
    private float _nextBlink;
    private int _state;

    public required Drawing Drawing { get; init; }

    public required Node Back { get; init; }

    public required Node Front { get; init; }

    /// <summary>What shows in each state, on top of the states before.</summary>
    public required IReadOnlyList<IReadOnlyList<Node>> Damage { get; init; }

    public required ParticleSystem Scraps { get; init; }

    /// <summary>Rises from the last state but one on.</summary>
    public required ParticleSystem Smoke { get; init; }

    public void Update()
    {
        _bend = Approach.Springily(_bend, 0, ref _bendSpeed, Stiffness, Damping, World.Clock.Delta);
        var time = World.Clock.Time;
        var gape = MathF.Pow(MathF.Sin(time / GapesEvery * MathF.PI), 8);
        foreach (var (node, sway) in _joints)
        {
            var breath = MathF.Sin((time / sway.Seconds + sway.Phase) * MathF.Tau) * sway.Breath;
            node.LocalRotation = breath + _bend * sway.Bend + gape * sway.Gape;
        }
        Blink(time);
    }

    protected override void OnCreate()
    {
        foreach (var figure in new[] { Back, Front })
        {
            foreach (var part in Drawing.Parts.Where(static part => !SmallLife.Moves(part)))
                AddJoint(figure.Find(part.Name)!, part);
        }
        Front.Add(new Node("Scraps") { Scraps }.At(0, 3.2f));
        Front.Add(new Node("Smoke") { Smoke }.At(0.9f, 4.3f));
        _tower = Node.Need<EnemyTower>();
        _tower.DamageComponent.OnDamageTaken += OnHit;
        _tower.OnFallen += FlyToPieces;
        _tower.OnFallen += () => HoldBreath(World).Forget();
    }

    private void AddJoint(Node node, DrawingPart part)
    {
        if (part.Name == "eyes")
            _eyes.Add(node);
        else if (Sways.TryGetValue(part.Name, out var sway))
            _joints.Add((node, sway));
    }

    private void OnHit(DamageData damageData)
    {
        var health = _tower.HealthComponent;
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
            _nextBlink = time + World.SceneryRandom.Range(1.2f, 3.6f);
        var isShut = time > _nextBlink;
        foreach (var eyes in _eyes)
            eyes.LocalScale = new Vector2(1, isShut ? 0.12f : 1);
    }

    /// <summary>Every part becomes a piece of its own, with the marks that it bears, and scraps fly with them.</summary>
    private void FlyToPieces()
    {
        var center = Front.Position + new Vector2(0, 2);
        var marks = Damage.SelectMany(static state => state).Where(static mark => mark.ActiveSelf).ToLookup(static mark => mark.Parent);
        foreach (var part in Front.GetAllInChildren<SpriteView>().Select(static view => view.Node).Distinct().Except(marks.SelectMany(static mark => mark)))
        {
            var views = marks[part].Prepend(part).SelectMany(static node => node.Components.OfType<SpriteView>());
            Throw(views.Select(static view => new SpriteView { Sprite = view.Sprite, Order = view.Order }), part.Position, part.Rotation, center);
        }
        var random = World.LooksRandom;
        for (var i = 0; i < ScrapsAtTheEnd; i++)
            Throw([new SpriteView { Sprite = Scraps.Sprites[i % Scraps.Sprites.Count] }], center + random.InsideUnitCircle() * 1.5f, random.Range(0f, 360), center);
    }

    private void Throw(IEnumerable<SpriteView> views, Vector2 place, float turn, Vector2 center)
    {
        var piece = new Node("Piece") { new SortingGroup { Order = OrderInLayerConstants.EnemyTowerFrontWall }, new Debris(center) };
        foreach (var view in views)
            piece.Add(view);
        (piece.LocalPosition, piece.LocalRotation) = (place, turn);
        World.Scenes.Put(piece, Node.Parent);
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

    /// <param name="Breath">How far a part turns by itself.</param>
    /// <param name="Seconds">How long a breath takes.</param>
    /// <param name="Phase">Where in the breath it is at first.</param>
    /// <param name="Bend">How far for each degree that a hit bends the nest.</param>
    /// <param name="Gape">How far when the nest opens its mouth.</param>
    private readonly record struct Sway(float Breath, float Seconds, float Phase, float Bend, float Gape = 0);
}
