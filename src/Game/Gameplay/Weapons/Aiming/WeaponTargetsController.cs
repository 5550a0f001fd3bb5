using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Turns a weapon to one of the first enemies, or to the point over which its booster sweeps.</summary>
public sealed class WeaponTargetsController(SmoothRotation smoothRotation, Node boosterTarget)
{
    private const float BoosterSpeed = 40;
    private const float BoosterComeToTargetSpeed = 10;

    /// <summary>Every frame, with the living enemies in the order in which they came.</summary>
    public void ApplyTarget(TargetType targetType, IReadOnlyList<Healthable> allEnemies)
    {
        switch (targetType)
        {
            case TargetType.Booster:
                smoothRotation.SetTarget(boosterTarget, BoosterSpeed, BoosterComeToTargetSpeed);
                break;
            case TargetType.RandomEnemy:
                smoothRotation.SetTarget(GetRandomTarget(allEnemies));
                break;
            case TargetType.None:
                smoothRotation.StopAiming();
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(targetType), targetType, null);
        }
    }

    /// <summary>One of the first half, and the one after it.</summary>
    public static Healthable GetRandomTarget(IReadOnlyList<Healthable> allEnemies) =>
        allEnemies[RandomExtensions.GetRandom(0, allEnemies.Count / 2)];
}
