using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;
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

/// <summary>A buff that acts on each enemy that its weapon hits.</summary>
public abstract class WeaponToEnemyBuff : BuffComponent
{
    public abstract void ApplyBuff(Healthable enemy);

    protected static bool Roll(float chance) => RandomExtensions.GetRandom(0f, 1f) <= chance;
}

/// <summary>Carries the buffs of one weapon, at most one of each class.</summary>
public sealed class BuffHolder : Component
{
    private readonly List<BuffComponent> _buffComponents = [];

    [Inject] private readonly Container _container = null!;

    public IReadOnlyList<BuffComponent> Buffs => _buffComponents;

    /// <summary>Takes the place of the weapon's buff of the same class.</summary>
    public void AddBuff(BuffComponent buff)
    {
        if (_buffComponents.Find(known => known.GetType() == buff.GetType()) is { } old)
        {
            _buffComponents.Remove(old);
            old.Destroy();
        }
        _container.Inject(buff);
        Node.Add(buff);
        _buffComponents.Add(buff);
        buff.Initialize();
    }

    /// <summary>Before the damage of the hit.</summary>
    public void ApplyBuffToEnemy(Healthable enemy)
    {
        foreach (var buff in _buffComponents)
            (buff as WeaponToEnemyBuff)?.ApplyBuff(enemy);
    }
}
