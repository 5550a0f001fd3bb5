namespace Zorvel.Gameplay.Stats;

/// <summary>One change of a stat. Whoever makes it keeps it, to take it away again.</summary>
public interface IModifier<T>
{
    ModifierType ModifierType { get; }

    /// <summary>Whether the next modifier of the same class takes this one's place.</summary>
    bool NeedReplace { get; }

    void Modify(ref T stat);
}

/// <summary>The groups of modifiers, in the order in which they apply.</summary>
public enum ModifierType
{
    Flat = 0,
    Multiply = 1,
    Replace = 2,
}

/// <summary>Adds to a stat.</summary>
public abstract class FlatModifier(float val) : IModifier<float>
{
    public ModifierType ModifierType => ModifierType.Flat;

    public virtual bool NeedReplace => true;

    public void Modify(ref float stat) => stat += val;
}

/// <summary>Multiplies a stat. Its classes differ only in what takes whose place.</summary>
public abstract class ValueMultiplier(float multiplier) : IModifier<float>
{
    public ModifierType ModifierType => ModifierType.Multiply;

    public bool NeedReplace => true;

    public void Modify(ref float stat) => stat *= multiplier;
}

/// <summary>What a weapon's level and stage give to its attack.</summary>
public sealed class LevelModifier(float val) : FlatModifier(val);

/// <summary>What worn equipment gives to the hero's attack.</summary>
public sealed class StuffModifier(float val) : FlatModifier(val);

/// <summary>Extra damage of which a weapon can have any number.</summary>
public sealed class WeaponDamageSum(float val) : FlatModifier(val)
{
    public override bool NeedReplace => false;
}

/// <summary>A weapon's bought damage.</summary>
public sealed class WeaponDamageMultiplier(float multiplier) : ValueMultiplier(multiplier);

/// <summary>The weaker bullets of a gun that fires more of them.</summary>
public sealed class WeaponDamageFromMachineGunExtraBulletModifier(float multiplier) : ValueMultiplier(multiplier);

/// <summary>The attack of a weapon while its booster runs.</summary>
public sealed class WeaponReplaceDamageModifier(float val) : IModifier<float>
{
    public ModifierType ModifierType => ModifierType.Replace;

    public bool NeedReplace => true;

    public void Modify(ref float stat) => stat = val;
}

/// <summary>How long a weapon fires at a time.</summary>
public sealed class WeaponAttackDurationMultiplier(float multiplier) : ValueMultiplier(multiplier);

/// <summary>How long a weapon pauses.</summary>
public sealed class WeaponCoolDownMultiplier(float multiplier) : ValueMultiplier(multiplier);

/// <summary>The damage of a kind of booster.</summary>
public sealed class BoosterDamageMultiplier(float multiplier) : ValueMultiplier(multiplier);

/// <summary>The price of a kind of booster.</summary>
public sealed class PriceMultiplier(float multiplier) : ValueMultiplier(multiplier);

/// <summary>A slowed enemy's speed limit.</summary>
public sealed class EnemySlowMultiplier(float multiplier) : ValueMultiplier(multiplier);

/// <summary>A frozen enemy's speed limit.</summary>
public sealed class TotalFreezeMultiplier(float multiplier) : ValueMultiplier(multiplier);
