using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions.Bosses;
using Zorvel.Content.Scenery;
using Zorvel.Content.Templates.Enemies;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Bosses;

/// <summary>Puts a boss together from the drawing of his world. Points are those of the drawing.</summary>
internal sealed class BossRig
{
    /// <summary>He stands on the middle road, and is drawn on the line of the tower's wheels.</summary>
    private const float Sink = -0.13f;

    private const float DeckHeight = 1.1f;
    private const float HalfBlock = 0.75f;

    /// <summary>From the middle of the tower to where he can be hit: among his foremost limbs, within a saw's reach.</summary>
    private const float Guard = 2.1f;

    private const int Front = OrderInLayerConstants.ElephantFrontLegs;
    private const int BetweenWeaponsAndBlow = Front + 1000;

    private readonly World _world;
    private readonly Vector2 _feet;
    private readonly BossProps _props = new();

    private LegDefaultPoses? _legs;

    public BossRig(World world, string land)
    {
        (_world, Drawing) = (world, world.Drawings[$"worlds/{land}/boss"]);
        _feet = Drawing.Point("feet");
        Whole = Figure.Build(Drawing, _feet);
        Whole.Name = BossJoints.Whole;
        SortAroundTheTower();
        Inner("head", BossJoints.Flinch);
    }

    public Drawing Drawing { get; }

    public Node Whole { get; }

    /// <summary>On the ground under him; it neither moves with his clips nor shakes.</summary>
    public Node Ground { get; } = new Node("Ground").At(0, Sink);

    /// <summary>Where his blows land.</summary>
    public Node Reach { get; } = new(BossJoints.Reach);

    /// <summary>How far from the tower he stands.</summary>
    public float Distance { get; init; } = 5;

    /// <summary>Far enough beyond the edge that nothing of him is seen.</summary>
    public float SpawnDistance { get; init; } = 4;

    public float StopDelay { get; init; }

    /// <summary>Whether it smokes where he fell.</summary>
    public bool SmokesWhenDead { get; init; } = true;

    public Node this[string part] => Whole.Find(part) ?? throw new KeyNotFoundException($"{Drawing} has no part {part}.");

    /// <summary>Hangs a node on a part, or on the ground if none is named.</summary>
    public Node Put(Node node, Vector2 point, string? part = null)
    {
        (part == null ? Ground : this[part]).Add(node);
        var way = point - (part == null ? _feet : Drawing[part].Pivot);
        return node.At(way.X * Screen.Unit, -way.Y * Screen.Unit);
    }

    /// <summary>Splits a joint in two, so that clips move the outer one and something else the inner one, which is returned.</summary>
    public Node Inner(string part, string name)
    {
        var inner = this[part];
        var outer = new Node(part).At(inner.LocalPosition);
        inner.Parent!.Add(outer);
        outer.Add(inner);
        inner.Name = name;
        return inner.At(0, 0);
    }

    /// <summary>Parts that trail behind his moves.</summary>
    public BossRig Dangle(float mostDegrees, params string[] parts)
    {
        foreach (var part in parts)
        {
            var sprite = Drawing[part].Sprites[0].Sprite;
            var arm = (sprite.Size / 2 - sprite.Pivot) * new Vector2(1, -1) * Screen.Unit;
            Inner(part, "Dangling").Add(new Dangling(arm, mostDegrees));
        }
        return this;
    }

    /// <summary>Wheels that turn as far as they are moved.</summary>
    public BossRig Roll(float radius, params string[] parts)
    {
        foreach (var wheel in parts.Select(part => Inner(part, "Rolling")))
            wheel.Add(new WheelsRotation { Wheels = [wheel], Diameter = 2 * radius * Screen.Unit });
        return this;
    }

    /// <summary>Bends both legs to the steps, which lie on the ground and so don't shake with him. His stance is so much wider than drawn.</summary>
    public BossRig Walk(float stance)
    {
        var (front, back) = (Leg("front", TwoLegs.FrontStep), Leg("back", TwoLegs.BackStep));
        _legs = new LegDefaultPoses
        {
            Leg1Target = front, Leg1TargetDefaultPoint = Stance("foot-front", stance / 2), Leg2Target = back, Leg2TargetDefaultPoint = Stance("foot-back", -stance / 2),
        };
        return this;
    }

    /// <summary>An effect that clips play by its name; it is yet to be put somewhere.</summary>
    public Node Effect(string name, Func<Pieces, ParticleSystem[]> pieces, int order = OrderInLayerConstants.EnemiesEffectsLayer)
    {
        var effect = Effects.Effect.Of(_world, pieces);
        effect.Name = "Effect";
        effect.Need<SortingGroup>().Order = order;
        _props.Effects.Add(name, effect.Need<EffectPlayer>());
        return effect;
    }

    /// <summary>A piece that plays by itself whenever its node is awake.</summary>
    public Node Running(string name, Func<Pieces, ParticleSystem> piece, int order = OrderInLayerConstants.EnemiesEffectsLayer) =>
        new(name) { new SortingGroup { Order = order }, piece(new Pieces(_world.Drawings)) };

    /// <summary>Lets his minions out between his legs.</summary>
    /// <param name="skin">The dye of their drawing that only they wear.</param>
    public BossDistanceSpawningAttackComponent Brood(float health, string skin, int escort = 0) => new()
    {
        Circle = new SpawnCircle([(Put(new Node("Brood"), _feet + new Vector2(-40, -60)), 0.4f)], Count: 1), ForceEmittionCount = escort,
        SpawnedEnemyAttackFactorFromBoss = 0.05f, SpawnedEnemyHealthFactorFromBoss = health,
        SpawnedSkinConfig = EnemySkins.Only(_world, skin),
    };

    public Node Finish(WalkInBoss boss, BossActs acts, BossDistanceSpawningAttackComponent? brood = null)
    {
        var content = new Node("Content") { Whole };
        var bar = HealthBars.Build(_world, HealthBars.Enemy);
        var group = new SortingGroup { Enabled = false };
        var blows = BlowEffects();
        Ground.Add(content);
        var target = AddTarget();
        AddGroundEffects();
        _props.Front.AddRange(Whole.GetAllInChildren<SpriteView>(includeInactive: true).Where(static view => view.Order >= Front));
        boss.SpawnDistanceBeforePlayer = SpawnDistance;
        boss.PlayAdditionalDeathSound = false;
        if (SmokesWhenDead)
            boss.DeadSmokeEffect = Put(Running("Dead smoke", static p => p.Soot(12, 3.4f, 1.6f).For(3.5f), Front - 1).Asleep(), _feet + new Vector2(60, -400));
        var root = new Node
        {
            boss,
            new BossAnimator { TriggerStopDelay = StopDelay },
            new BossAttacker { AttackArea = AttackArea(), EffectComponent = blows, DistanceAttackComponent = brood },
            new HealthComponent(),
            new EntityDamageComponent(),
            new InvulnerabilityHandler(),
            new DamageColliderComponent { DamageCollider = target },
            new HealthableView { Content = content, HealthBar = bar, AnimationDamageScalePower = 0.035f, FlashPower = 0.2f },
            new LongDamageEffectComponent { Parent = LastingEffects() },
            new BossDeathEffect { EffectName = EffectName.BossExplosion },
            group,
            new SortingGroupComponent { SortingGroup = group },
            new OutOfShade(),
            blows, _props,
            new Animator { Controller = acts.Controller },
            Ground,
            bar.Node.Scaled(2.4f).At(0.2f, _feet.Y * Screen.Unit + 0.45f),
        };
        if (brood != null)
            root.Add(brood);
        if (_legs != null)
            root.Add(_legs);
        return root;
    }

    /// <summary>Where shots hit him: from his guard to his back.</summary>
    private BoxCollider AddTarget()
    {
        var body = Drawing.Numbers("body");
        var (right, height) = ((body[0] + body[2] - _feet.X) * Screen.Unit, (_feet.Y - body[1]) * Screen.Unit);
        var hit = new Bounds(Guard - Distance, 0, right + Distance - Guard, height);
        var target = new BoxCollider { IsTrigger = true, Size = hit.Size };
        Ground.Add(new Node("Target") { target }.At(hit.Center).OnLayer(PlayerLayers.EnemyRoad2).Tagged(PlayerTags.Enemy));
        return target;
    }

    private Node Leg(string side, string step)
    {
        var (hip, knee, ankle) = (Drawing[$"leg-{side}"].Pivot, Drawing[$"shin-{side}"].Pivot, Drawing[$"foot-{side}"].Pivot);
        var target = new Node("Target");
        Put(new Node(step) { target }, ankle);
        var (limb, thigh) = (ankle - hip, knee - hip);
        this[$"leg-{side}"].Add(new LimbReach
        {
            Upper = this[$"leg-{side}"], Lower = this[$"shin-{side}"], Tip = this[$"foot-{side}"], Target = target,
            BendsLeft = limb.X * thigh.Y < limb.Y * thigh.X,
        });
        return target;
    }

    private Node Stance(string foot, float aside) => Put(new Node("Stance"), Drawing[foot].Pivot + new Vector2(aside, 0));

    /// <summary>His far limbs pass behind the tower and his minions, all else before them.</summary>
    private void SortAroundTheTower()
    {
        Whole.Need<SortingGroup>().Enabled = false;
        foreach (var part in Drawing.Parts)
        {
            var layer = part.Has("layer") ? OrderInLayerConstants.ElephantBackLegs : Front;
            foreach (var view in this[part.Name].Components.OfType<SpriteView>())
                view.Order = layer + 2 * view.Order;
        }
    }

    /// <summary>Where he burns: what was made for walkers is enlarged, and lies before him.</summary>
    private Node LastingEffects() =>
        Put(new Node("Lasting effects") { new SortingGroup { Order = OrderInLayerConstants.EnemiesEffectsLayer } }.Scaled(2.2f), _feet + new Vector2(-60, -260));

    private BoxCollider AttackArea()
    {
        var area = new BoxCollider { IsTrigger = true, Size = new Vector2(2 * HalfBlock + 0.6f, BossJoints.FloorHeight), Offset = new Vector2(-HalfBlock, 0) };
        Reach.Add(new Node(BossJoints.Blow) { area }.Asleep());
        Ground.Add(Reach.At(HalfBlock - Distance, DeckHeight + BossJoints.FloorHeight / 2));
        return area;
    }

    private BossBlowEffects BlowEffects()
    {
        const float betweenBangs = 0.36f;
        var bang = Effect(BossJoints.Impact, static p =>
            [p.Bang(1.05f, "boom-2", 0.26f).For(betweenBangs), p.Ring(1.9f).For(betweenBangs), p.Sparks(14, 16, 1.2f).For(betweenBangs)], BetweenWeaponsAndBlow);
        Reach.Add(new Node(BossJoints.Impact) { bang }.At(-0.3f, 0).Asleep());
        return new BossBlowEffects(Held(static p => p.Splinters(0, 10, 0.8f)), Held(static p => p.Debris(0, 9, 0.7f, Bits.Stars)))
        {
            AttackParticle = bang.Need<EffectPlayer>().ParticleSystems[0],
        };
    }

    private ParticleSystem Held(Func<Pieces, ParticleSystem> piece)
    {
        var node = Running("Hits", piece);
        Ground.Add(node);
        return node.Need<ParticleSystem>();
    }

    private void AddGroundEffects()
    {
        Ground.Add(Effect(BossJoints.Dust, static p => [p.Dust(7, 3.6f, 0.8f)]));
        Ground.Add(Effect(BossJoints.Crash, static p => [p.Dust(24, 6, 1.5f), p.Debris(6, 11, 0.8f, Bits.Stars)]));
        var shadow = new SpriteView { Sprite = _world.Drawings["effects/shadow"].Whole, Order = OrderInLayerConstants.Shadows };
        Ground.Add(new Node("Shadow") { shadow }.Scaled(1.8f, 1.6f).At(0.2f, 0.02f));
    }
}
