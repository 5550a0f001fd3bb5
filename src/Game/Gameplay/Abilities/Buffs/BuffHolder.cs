using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Carries the buffs of one weapon, at most one of each class.</summary>
public sealed class BuffHolder : Component
{
    private readonly List<BuffComponent> _buffComponents = [];

    [Inject]
    private readonly Container _container = null!;

    /// <summary>Takes the place of the weapon's buff of the same class.</summary>
    public T AddBuff<T>() where T : BuffComponent, new()
    {
        if (_buffComponents.Find(static buff => buff is T) is { } known)
        {
            _buffComponents.Remove(known);
            known.Destroy();
        }
        var buff = _container.Add<T>(Node);
        _buffComponents.Add(buff);
        return buff;
    }

    /// <summary>Before the damage of the hit.</summary>
    public void ApplyBuffToEnemy(Healthable enemy)
    {
        foreach (var buff in _buffComponents)
            (buff as WeaponToEnemyBuff)?.ApplyBuff(enemy);
    }
}
