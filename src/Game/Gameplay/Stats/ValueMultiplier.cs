namespace Zorvel.Gameplay.Stats;

/// <summary>Multiplies a stat. Its classes differ only in what takes whose place.</summary>
public abstract class ValueMultiplier(float multiplier) : IModifier<float>
{
    public ModifierType ModifierType => ModifierType.Multiply;

    public bool NeedReplace => true;

    public void Modify(ref float stat) => stat *= multiplier;
}
