using System.Numerics;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Draws a laser's beam from its mouth to what it follows.</summary>
public sealed class LaserViewComponent : Component, ILateUpdate
{
    [Inject] private readonly IEffectsService _effectsService = null!;

    private Healthable? _followedEnemy;
    private Node? _followedPoint;
    private EffectPlayer? _boostEffect;

    /// <summary>A beam from one enemy on to the next.</summary>
    public required Template SecondLaserViewTemplate { get; init; }

    /// <summary>The end of the beam; it follows its target also while the beam is off.</summary>
    public required Node AttackTargetTransform { get; init; }

    /// <summary>At the mouth, and off in the template.</summary>
    public required LaserBeam Beam { get; init; }

    /// <summary>Shown at the end of the beam.</summary>
    public required Node CollisionEffectTransform { get; init; }

    /// <summary>The same for the booster's beam.</summary>
    public required Node BoostEffectTransform { get; init; }

    /// <summary>How much wider the booster's beam is.</summary>
    public float BoostWidth { get; init; } = 2;

    public bool InAttackNow => Beam.Node.IsActive;

    public void StartLaserVisual(bool isBoost)
    {
        Beam.Node.SetActive(true);
        Beam.Width = isBoost ? BoostWidth : 1;
        (isBoost ? BoostEffectTransform : CollisionEffectTransform).SetActive(true);
        LateUpdate();
    }

    public void FinishLaserVisual()
    {
        Beam.Node.SetActive(false);
        CollisionEffectTransform.SetActive(false);
        BoostEffectTransform.SetActive(false);
        if (Exists(_boostEffect))
            _boostEffect.StopEmit();
        _boostEffect = null;
    }

    /// <summary>Sets the road on fire where the beam ends, until the beam is finished.</summary>
    public void PlayBoostTrail(Node? roadEffectRoot)
    {
        _boostEffect = _effectsService.GetEffect(EffectName.LaserBoostTrail);
        if (_boostEffect == null)
            return;
        _boostEffect.Node.SetParent(roadEffectRoot);
        _boostEffect.Node.Position = AttackTargetTransform.Position;
        _boostEffect.Play();
    }

    public void UpdateTargetPosition(Node point) => Follow(null, point);

    public void UpdateTargetPosition(Healthable enemy) => Follow(enemy, null);

    /// <summary>The end of the beam stays where it is.</summary>
    public void SetDefaultPosition() => Follow(null, null);

    public void LateUpdate()
    {
        if (!MoveEnd())
            Beam.Node.SetActive(false);
        if (!InAttackNow)
            return;
        // An enemy may stand nearer to the tower than the mouth does.
        Beam.Length = Vector2.Dot(AttackTargetTransform.Position - Beam.Node.Position, Beam.Node.Right);
        if (Exists(_boostEffect))
            _boostEffect.Node.Position = AttackTargetTransform.Position;
    }

    private void Follow(Healthable? enemy, Node? point)
    {
        (_followedEnemy, _followedPoint) = (enemy, point);
        MoveEnd();
    }

    /// <summary>False if there is nothing to follow.</summary>
    private bool MoveEnd()
    {
        if (_followedEnemy.IsLiving())
            AttackTargetTransform.Position = _followedEnemy.DamageColliderComponent.Center;
        else if (Exists(_followedPoint))
            AttackTargetTransform.Position = _followedPoint.Position;
        else
            return false;
        return true;
    }
}

/// <summary>A beam from its node to the right, whose ends keep their shape at any length.</summary>
public sealed class LaserBeam : Component
{
    private const float Shortest = 0.3f;

    /// <summary>On an object of its own, with its pivot in the middle.</summary>
    public required SpriteView Ray { get; init; }

    /// <summary>In the world's units, at a width of 1.</summary>
    public required float Thickness { get; init; }

    /// <summary>As a multiple of its thickness.</summary>
    public float Width { get; set; } = 1;

    public float Length
    {
        get;
        set
        {
            field = MathF.Max(value, Shortest);
            Ray.Size = new Vector2(field, Thickness * Width);
            Ray.Node.LocalPosition = new Vector2(field / 2, 0);
        }
    }
}
