namespace Zorvel.Gameplay.Stats;

/// <summary>The attack of a weapon while its booster runs.</summary>
public sealed class WeaponReplaceDamageModifier(float val) : IModifier<float>
{
    public ModifierType ModifierType => ModifierType.Replace;

    public bool NeedReplace => true;

    public void Modify(ref float stat) => stat = val;
}
