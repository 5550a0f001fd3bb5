using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>One buff on one weapon. Its numbers hold what the level of the weapon kind adds.</summary>
public abstract class BuffComponent : Component
{
    protected BlockWeapon Weapon => field ??= Node.Need<BlockWeapon>();

    /// <summary>Once, when the weapon gets it. It sets and never adds, so the next buff of its class simply takes over.</summary>
    public virtual void Initialize()
    {
    }
}
