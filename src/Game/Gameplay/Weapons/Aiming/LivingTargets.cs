using System.Diagnostics.CodeAnalysis;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

internal static class LivingTargets
{
    /// <summary>It has neither died nor been taken away.</summary>
    public static bool IsLiving([NotNullWhen(true)] this Healthable? target) => Exists(target) && target.HealthComponent.IsAlive;
}
