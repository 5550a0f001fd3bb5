/*
 * Base for additive changes: a subclass supplies the amount, and overrides NeedReplace to stack
 * instead.
 */
namespace Zorvel.Gameplay.Stats;

/// <summary>Adds to a stat.</summary>
public abstract class FlatModifier(float val) : IModifier<float>
{
    public ModifierType ModifierType => ModifierType.Flat;

    public virtual bool NeedReplace => true;

    public void Modify(ref float stat) => stat += val;
}
