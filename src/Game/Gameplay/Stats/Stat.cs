/*
 * Keeps a base value and one list of modifiers per ModifierType, and publishes the result through
 * Property. Adding, removing or clearing modifiers recalculates from the untouched base value, so
 * a removed modifier leaves no trace. With base 10, a flat 5 and a multiplier of 2, the value is
 * (10 + 5) * 2 = 30.
 */
using System.Runtime.InteropServices;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Logging;

namespace Zorvel.Gameplay.Stats;

/// <summary>
/// A number that buffs, boosters and upgrades may change. Flat modifiers are added to the base value, the sum is
/// multiplied, and the newest replacing modifier overrules all others.
/// </summary>
public sealed class Stat<T>(T value)
{
    /// <summary>
    /// Indexed by the enum's number, so the ModifierType values must run from 0 without gaps, in
    /// the order of application. A group stays null until its first modifier.
    /// </summary>
    private readonly List<IModifier<T>>?[] _modifiers = new List<IModifier<T>>?[Enum.GetValues<ModifierType>().Length];

    /// <summary>Tells of every change.</summary>
    public NotifiedProperty<T> Property { get; } = new(value);

    public T Value => Property.Value;

    public void AddModifier(IModifier<T> modifier)
    {
        var group = _modifiers[(int)modifier.ModifierType] ??= [];
        if (FindReplaced(modifier) is { } replaced)
            group.Remove(replaced);
        group.Add(modifier);
        Property.Value = Calculate();
    }

    public void RemoveModifier(IModifier<T> modifier)
    {
        if (_modifiers[(int)modifier.ModifierType] is not { } group)
        {
            Log.Gameplay.Warn("There is no modifier with type {0}", modifier.ModifierType);
            return;
        }
        group.Remove(modifier);
        Property.Value = Calculate();
    }

    public bool HasModifier(IModifier<T> modifier) => _modifiers[(int)modifier.ModifierType]?.Contains(modifier) ?? false;

    public void ClearModifiers()
    {
        Array.Clear(_modifiers);
        Property.Value = Calculate();
    }

    /// <summary>The value that the stat would have with one more modifier.</summary>
    public T RecalculateWithCustomModifier(IModifier<T> newModifier) => Calculate(newModifier, FindReplaced(newModifier));

    private T Calculate(IModifier<T>? additional = null, IModifier<T>? replaced = null)
    {
        var result = value;
        for (var type = 0; type < _modifiers.Length; type++)
        {
            // AsSpan gives an empty span for a null list, so an unused group is skipped.
            foreach (var modifier in CollectionsMarshal.AsSpan(_modifiers[type]))
            {
                if (modifier != replaced)
                    modifier.Modify(ref result);
            }
            // The trial modifier runs last in its group, where AddModifier would append it.
            if ((int?)additional?.ModifierType == type)
                additional.Modify(ref result);
        }
        return result;
    }

    /// <summary>
    /// Looks for a modifier of exactly the same class. A new LevelModifier replaces the old one,
    /// while for WeaponDamageSum the first match gives null, so these pile up.
    /// </summary>
    private IModifier<T>? FindReplaced(IModifier<T> newModifier)
    {
        foreach (var known in CollectionsMarshal.AsSpan(_modifiers[(int)newModifier.ModifierType]))
        {
            if (known.GetType() == newModifier.GetType())
                return known.NeedReplace ? known : null;
        }
        return null;
    }
}
