/*
 * BoosterService keeps one per kind; damage buffs run through Modify at each query, apart from
 * those on Price.
 */
using Zorvel.Gameplay.Stats;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>What one kind of booster costs, and what buffs have done to its damage.</summary>
internal sealed class BoosterStats(float price)
{
    private readonly List<IModifier<float>> _modifiers = [];

    public Stat<float> Price { get; } = new(price);

    public void AddModifier(IModifier<float> modifier)
    {
        // The older modifier's NeedReplace decides, not the newcomer's; subclasses count as
        // different types.
        _modifiers.RemoveAll(known => known.NeedReplace && known.GetType() == modifier.GetType());
        _modifiers.Add(modifier);
    }

    public float Modify(float damage)
    {
        // Order of adding matters: 100 with +10, then doubled, gives 220, not 210.
        foreach (var modifier in _modifiers)
            modifier.Modify(ref damage);
        return damage;
    }

    public void ClearModifiers()
    {
        _modifiers.Clear();
        Price.ClearModifiers();
    }
}
