using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Turns a weapon to one of the first enemies, or to the point over which its booster sweeps.</summary>
/// <param name="boosterComeToTargetSpeed">Degrees a physics step by which it swings over to that point.</param>
public class WeaponTargetsController(SmoothRotation smoothRotation, Node boosterTarget, float boosterComeToTargetSpeed = 10)
{
    /// <summary>So many degrees reach any aim in one step.</summary>
    public const float AtOnce = 180;

    private const float BoosterSpeed = 40;

    protected SmoothRotation SmoothRotation => smoothRotation;

    protected Node BoosterTarget => boosterTarget;

    /// <summary>Every frame, with the living enemies in the order in which they came.</summary>
    public void ApplyTarget(TargetType targetType, IReadOnlyList<Healthable> allEnemies)
    {
        switch (targetType)
        {
            case TargetType.Booster:
                AimAtBooster();
                break;
            case TargetType.RandomEnemy:
                AimAt(GetRandomTarget(allEnemies));
                break;
            case TargetType.None:
                StopAiming();
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(targetType), targetType, null);
        }
    }

    /// <summary>One of the first half, and the one after it.</summary>
    public static Healthable GetRandomTarget(IReadOnlyList<Healthable> allEnemies) =>
        allEnemies[RandomExtensions.GetRandom(0, allEnemies.Count / 2)];

    protected virtual void AimAtBooster() => smoothRotation.SetTarget(boosterTarget, BoosterSpeed, boosterComeToTargetSpeed);

    protected virtual void AimAt(Healthable enemy) => smoothRotation.SetTarget(enemy);

    protected virtual void StopAiming() => smoothRotation.StopAiming();
}
