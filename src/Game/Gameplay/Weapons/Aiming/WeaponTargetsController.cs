using System.Diagnostics.CodeAnalysis;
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
    public void Aim(bool atBooster, IReadOnlyList<Healthable> allEnemies)
    {
        if (atBooster)
            AimAtBooster();
        else if (allEnemies.Count > 0)
            AimAt(GetRandomTarget(allEnemies));
        else
            StopAiming();
    }

    /// <summary>One of the first half, and the one after it.</summary>
    public static Healthable GetRandomTarget(IReadOnlyList<Healthable> allEnemies) =>
        allEnemies[RandomExtensions.GetRandom(0, allEnemies.Count / 2)];

    public virtual void AimAtBooster() => smoothRotation.SetTarget(boosterTarget, BoosterSpeed, boosterComeToTargetSpeed);

    public virtual void StopAiming() => smoothRotation.StopAiming();

    protected virtual void AimAt(Healthable enemy) => smoothRotation.SetTarget(enemy);
}

internal static class LivingTargets
{
    /// <summary>It has neither died nor been taken away.</summary>
    public static bool IsLiving([NotNullWhen(true)] this Healthable? target) => Exists(target) && target.HealthComponent.IsAlive;
}
