using System.Numerics;
using Zorvel.Framework.Extensions;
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

/// <summary>The stream of shells begins somewhere on the road, walks back to the tower, and then out to the far end.</summary>
public sealed class MachineGunBoosterTargetMovementComponent : BoosterTargetMovementComponent
{
    private const float Jitter = 0.2f;

    protected override Tween Move()
    {
        var (near, far) = (MinBoosterHorizontalPos, MaxBoosterHorizontalPos);
        var start = RandomExtensions.GetRandom(near + 1, far);
        var secondsBack = ReturnTime * (start - near) / (start - near + far - near) + RandomExtensions.GetRandom(-Jitter, Jitter);
        Place(start);
        return World.Tweens.Sequence().Append(Walk(near, secondsBack)).Append(Walk(far, ReturnTime - secondsBack));
    }
}

/// <summary>The plasma gun picks one spot of the road.</summary>
public sealed class PlasmaGunBoosterTargetMovementComponent : BoosterTargetMovementComponent
{
    protected override Tween Move()
    {
        Place(RandomExtensions.GetRandom(MinBoosterHorizontalPos, MaxBoosterHorizontalPos));
        return World.Tweens.Sequence().Wait(ReturnTime);
    }
}

/// <summary>Flame, frost and laser sweep the road from the foot of the tower outwards.</summary>
public sealed class SweepBoosterTargetMovementComponent : BoosterTargetMovementComponent
{
    private const float Delay = 0.2f;

    protected override Tween Move()
    {
        Place(MinBoosterHorizontalPos);
        return Walk(MaxBoosterHorizontalPos, ReturnTime).After(Delay);
    }
}
