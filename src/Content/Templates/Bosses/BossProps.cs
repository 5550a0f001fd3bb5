using System.Numerics;
using Zorvel.Content.Scenery;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Bosses;

/// <summary>What the clips of a boss set off: effects, sounds, and parts that fly away.</summary>
public sealed class BossProps : Component
{
    /// <summary>So much of the box around a part rests on the road.</summary>
    private const float SolidPart = 0.75f;

    private const int OverWeapons = OrderInLayerConstants.BlockWeaponStep;

    [Inject] private readonly IAudioService _audioService = null!;

    public Dictionary<string, EffectPlayer> Effects { get; } = [];

    /// <summary>His parts that lie before the tower.</summary>
    public List<SpriteView> Front { get; } = [];

    /// <summary>At rest he lies behind the weapons, so that they are seen at work; a blow covers them.</summary>
    public bool IsBeforeWeapons
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            foreach (var view in Front)
                view.Order += value ? OverWeapons : -OverWeapons;
        }
    }

    public void Cue(string effect)
    {
        Effects[effect].StopEmit();
        Effects[effect].PlayWithoutRelease();
    }

    public void Sound(SoundType sound) => _audioService.PlaySound(sound, at: Node);

    public void Lose((string Part, Vector2 Velocity) lost)
    {
        var part = Node.Find(lost.Part)!;
        var bounds = part.GetAllInChildren<SpriteView>().Select(static view => view.Bounds).Aggregate(static (all, one) => all.Union(one));
        var size = bounds.Size * SolidPart;
        var loose = new Node("Loose") { new Tumbling(size, lost.Velocity) };
        loose.SetParent(Node);
        loose.Position = bounds.Center - new Vector2(0, size.Y / 2);
        part.SetParent(loose, keepWorldPlace: true);
        // A wheel begins below the line on which loose things lie, and would count as landed.
        loose.Position = loose.Position with { Y = Math.Max(loose.Position.Y, WorldConstants.Road2PosY) };
    }
}

/// <summary>A blow of a boss bangs, splinters fly from every block that it hits, and the hero sees stars.</summary>
public sealed class BossBlowEffects(ParticleSystem splinters, ParticleSystem stars) : WeaponAttackEffectComponent
{
    public override void Attack(Healthable attackedEnemy)
    {
        base.Attack(attackedEnemy);
        (attackedEnemy is Block ? splinters : stars).Emit(1, attackedEnemy.DamageColliderComponent.Center + new Vector2(0.5f, 0));
    }
}

/// <summary>Lets a loose part trail behind what carries it, swing past and settle.</summary>
/// <param name="arm">From the joint to the middle of the part.</param>
public sealed class Dangling(Vector2 arm, float mostDegrees) : Component, ILateUpdate
{
    private const float Stiffness = 150;
    private const float Damping = 6;

    private Vector2 _middle;
    private Vector2 _velocity;

    private Vector2 Rest => Node.Parent!.PointToWorld(arm);

    public void LateUpdate()
    {
        var (rest, joint) = (Rest, Node.Position);
        _middle = Approach.Springily(_middle, rest, ref _velocity, Stiffness, Damping, World.Clock.Delta);
        var (along, off) = (rest - joint, _middle - rest);
        var sideways = (along.X * off.Y - along.Y * off.X) / Math.Max(along.LengthSquared(), 0.01f) * Angles.ToDegrees;
        Node.LocalRotation = mostDegrees * MathF.Tanh(sideways / mostDegrees);
    }

    protected override void OnStart() => _middle = Rest;
}

/// <summary>Points a gun that is drawn looking left at a target, as far as clips let it.</summary>
public sealed class Aiming(Node target) : Component, ILateUpdate
{
    public float Weight { get; set; }

    public void LateUpdate() => Node.LocalRotation = Weight * Angles.Between(Node.Parent!.Rotation, Angles.Of(Node.Position - target.Position));
}

/// <summary>Draws a ball from where clips swing it to where the boss aims, and keeps its chain taut.</summary>
public sealed class WreckingBall : Component, ILateUpdate
{
    private const float Overlap = 0.1f;

    private Vector2 _restingAim;

    public required Node Ball { get; init; }

    /// <summary>Where the chain hangs.</summary>
    public required Node Tip { get; init; }

    public required SpriteView Chain { get; init; }

    public required Node Aim { get; init; }

    /// <summary>How far the ball follows the aim.</summary>
    public float Pull { get; set; }

    public void LateUpdate()
    {
        Ball.Position = Ball.Parent!.Position + (Aim.LocalPosition - _restingAim) * Pull;
        var span = Tip.Position - Ball.Position;
        Chain.Node.Position = Ball.Position + span / 2;
        Chain.Node.Rotation = Angles.Of(span) - 90;
        Chain.Size = new Vector2(Chain.Sprite!.Size.X * Screen.Unit, span.Length() + Overlap);
    }

    protected override void OnCreate() => _restingAim = Aim.LocalPosition;
}
