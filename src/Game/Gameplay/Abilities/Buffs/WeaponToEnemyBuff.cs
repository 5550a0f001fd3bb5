using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>A buff that acts on each enemy that its weapon hits.</summary>
public abstract class WeaponToEnemyBuff : BuffComponent
{
    public abstract void ApplyBuff(Healthable enemy);

    protected static bool Roll(float chance) => RandomExtensions.GetRandom(0f, 1f) <= chance;
}
