using System.Numerics;

namespace Zorvel.Data;

/// <summary>One hit, as every damage dealer hands it to its victim.</summary>
public class DamageData
{
    public DamageData()
    {
    }

    public DamageData(float damage, DamageType currentDamageType)
    {
        Damage = damage;
        CurrentDamageType = currentDamageType;
    }

    public float Damage { get; set; }

    /// <summary>Where the hit landed; zero when the dealer did not say.</summary>
    public Vector2 DamagePosition { get; set; }

    public bool IsCritical { get; set; }
    public bool IsForcedKill { get; set; }
    public DamageType CurrentDamageType { get; set; }

    /// <summary>For whoever keeps it: dealers use one record for many hits.</summary>
    public DamageData Copy() => (DamageData)MemberwiseClone();

    public override string ToString() =>
        FormattableString.Invariant($"Damage: {Damage}, Position: {DamagePosition}, IsCritical: {IsCritical}");
}

/// <summary>How a hit reached its victim.</summary>
public enum DamageType
{
    None = 0,
    DirectHit = 1,
    AOE = 2,
}

/// <summary>A hit dealt by a weapon on the tower.</summary>
public sealed class WeaponDamageData(WeaponType weaponType, DamageType damageType) : DamageData(0f, damageType)
{
    public WeaponType WeaponType { get; } = weaponType;
    public WeaponData? WeaponData { get; set; }

    public override string ToString() => $"WeaponType = {WeaponType}{base.ToString()}";
}

/// <summary>A hit dealt by the hero's own weapon.</summary>
public sealed class PlayerWeaponDamageData : DamageData
{
    public PlayerWeaponDamageData(DamageData damageData, PlayerWeaponType playerWeaponType)
        : base(damageData.Damage, DamageType.None)
    {
        DamagePosition = damageData.DamagePosition;
        PlayerWeaponType = playerWeaponType;
    }

    public PlayerWeaponType PlayerWeaponType { get; }

    public override string ToString() => $"PlayerWeaponType = {PlayerWeaponType}{base.ToString()}";
}

/// <summary>A hit dealt by a booster.</summary>
public sealed class BoosterDamageData : DamageData
{
    public BoosterDamageData(BoosterType boosterType, DamageType currentDamageType)
        : base(0f, currentDamageType) => BoosterType = boosterType;

    public BoosterDamageData(float damage, BoosterType boosterType, WeaponData? weaponData)
        : base(damage, DamageType.None)
    {
        BoosterType = boosterType;
        WeaponData = weaponData;
    }

    public BoosterDamageData(DamageData damageData, BoosterType boosterType, WeaponData? weaponData)
        : this(damageData.Damage, boosterType, weaponData) => DamagePosition = damageData.DamagePosition;

    public BoosterType BoosterType { get; }
    public WeaponData? WeaponData { get; }

    public override string ToString() => $"BoosterType = {BoosterType}{base.ToString()}";
}

/// <summary>A hit dealt by a weapon buff, such as burning.</summary>
public sealed class BuffDamageData(float damage, BuffType buffType, DamageType damageType) : DamageData(damage, damageType)
{
    public BuffType BuffType { get; } = buffType;

    public override string ToString() => $"BuffDamageData {BuffType} {base.ToString()}";
}

/// <summary>A hit dealt by the bomb bubble.</summary>
public sealed class BubbleBoosterDamageData(float damage) : DamageData(damage, DamageType.None)
{
    public override string ToString() => $"Bubble booster{base.ToString()}";
}

/// <summary>A hit dealt by an enemy.</summary>
public sealed class EnemyDamageData(float attackPower) : DamageData(attackPower, DamageType.None)
{
    public override string ToString() => $"EnemyDamageData.{base.ToString()}";
}

/// <summary>A hit dealt by a boss.</summary>
public sealed class BossDamageData(float damage) : DamageData(damage, DamageType.None)
{
    public override string ToString() => $"BossDamageData {base.ToString()}";
}
