using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Abilities.Buffs;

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
