/*
 * Maps a booster flag and whether the enemy list is empty to a kind of target, without picking an
 * enemy.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

public static class TargetResolver
{
    /// <summary>The booster's aim goes before all enemies.</summary>
    public static TargetType ResolveTarget(bool boosterEnable, IReadOnlyList<Healthable> allEnemies) =>
        boosterEnable ? TargetType.Booster : allEnemies.Count > 0 ? TargetType.RandomEnemy : TargetType.None;
}
