using System.Numerics;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Leads the point on the road at which a weapon aims while its booster runs. Meanwhile the point rides with the tower.</summary>
public abstract class BoosterTargetMovementComponent : Component
{
    private Tween? _way;

    public required Node BoosterTarget { get; init; }

    /// <summary>In the world.</summary>
    public float TargetVerticalPos { get; init; } = -2.5f;

    /// <summary>From the tower.</summary>
    public float MinBoosterHorizontalPos { get; init; } = 1.5f;

    public float MaxBoosterHorizontalPos { get; init; } = 10;

    protected BlockWeapon Weapon => field ??= Node.Need<BlockWeapon>();

    protected float ReturnTime => Weapon.BoosterComponent.ReturnTime;

    protected override void OnCreate() => Weapon.BoosterComponent.BoosterStarted += StartMoveTarget;

    protected override void OnDestroy() => BoosterTarget.Destroy();

    /// <summary>Puts the point where it begins and sends it on its way.</summary>
    protected abstract Tween Move();

    /// <param name="x">From the tower.</param>
    protected void Place(float x)
    {
        BoosterTarget.SetParent(Weapon.TowerTransform);
        BoosterTarget.Position = new Vector2(0, TargetVerticalPos);
        BoosterTarget.LocalPosition = BoosterTarget.LocalPosition with { X = x };
    }

    protected Tween Walk(float x, float seconds) => BoosterTarget.TweenLocalX(x, seconds).Ease(Ease.Linear);

    private void StartMoveTarget()
    {
        _way?.Kill(complete: true);
        _way = Move().LinkedTo(this).OnDone(() => BoosterTarget.SetParent(Node, keepWorldPlace: true));
    }
}
