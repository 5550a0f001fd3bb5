using System.Globalization;

namespace Zorvel.Data;

/// <summary>The numbers of one buff at one level.</summary>
public abstract record BuffData
{
    /// <summary>By how many percents a multiplier changes something, up or down.</summary>
    public static double ConvertToPercents(float val) => Round((val > 1 ? val - 1 : 1 - val) * 100);

    /// <summary>Fills the places of a card's text.</summary>
    /// <param name="formatValue">A factor is written as it is, not as the percents that it adds or takes.</param>
    public string Format(string text, bool formatValue) => string.Format(
        CultureInfo.CurrentCulture, text, [.. Values(formatValue).Select(static value => value is float number ? Round(number) : value)]);

    /// <summary>The same with what the level of the weapon kind adds; none if levels cannot improve such a buff.</summary>
    public virtual BuffData? WithBonus(float bonus) => null;

    protected static double Percents(float part) => ConvertToPercents(1 - part);

    protected static double Factor(float value, bool formatValue) => formatValue ? Round(value) : ConvertToPercents(value);

    /// <summary>What stands at {0}, {1} and {2}.</summary>
    protected abstract object[] Values(bool formatValue);

    private static double Round(float number) => Math.Round((double)number, 2);
}

/// <summary>A factor on one number of a weapon or its booster.</summary>
public sealed record SingleValueBuffData(float Value) : BuffData
{
    public override BuffData WithBonus(float bonus) => this with { Value = Value + bonus };

    protected override object[] Values(bool formatValue) => [Factor(Value, formatValue)];
}

/// <summary>How often the hits of a weapon and of its booster stun, and for how many seconds.</summary>
public record StunBuffData(float AttackChance, float BoosterChance, float StunTime) : BuffData
{
    public override BuffData WithBonus(float bonus) => this with { StunTime = StunTime + bonus };

    protected override object[] Values(bool formatValue) => [Percents(AttackChance), StunTime];
}

/// <summary>The stun of a boomerang, whose card tells of the booster.</summary>
public sealed record BoomerangStunBuffData(float AttackChance, float BoosterChance, float StunTime)
    : StunBuffData(AttackChance, BoosterChance, StunTime)
{
    protected override object[] Values(bool formatValue) => [Percents(BoosterChance), StunTime];
}

/// <summary>How likely a hit throws an enemy back, and with what impulse.</summary>
public sealed record PushData(float Chance, float PushValue) : BuffData
{
    public override BuffData WithBonus(float bonus) => this with { Chance = Chance + bonus };

    protected override object[] Values(bool formatValue) => [Percents(Chance), PushValue];
}

/// <summary>How likely a shot or salvo has so many more bullets or rockets.</summary>
public sealed record AdditionalChanceBuffData(float Chance, int Count) : BuffData
{
    protected override object[] Values(bool formatValue) => [Percents(Chance), Count];
}

/// <summary>So many more saws, boomerangs, waves or shells in the volley of a booster.</summary>
public sealed record ExtraBulletBuffData(int Value, int ExtraBulletDamagePercents) : BuffData
{
    protected override object[] Values(bool formatValue) => [Value, ExtraBulletDamagePercents];
}

/// <summary>So many more bullets in each shot, and what is left of the damage of each.</summary>
public sealed record MachineGunExtraBulletData(int BulletsCount, float DamageBuff) : BuffData
{
    protected override object[] Values(bool formatValue) => [BulletsCount, ConvertToPercents(DamageBuff)];
}

/// <summary>How an enemy burns: each tick deals a multiple of the hero's attack.</summary>
public sealed record FlameThrowerBurningData(float Damage, float Duration, float TimeBetweenDamage) : BuffData
{
    protected override object[] Values(bool formatValue) => [Percents(Damage), Duration, TimeBetweenDamage];
}

/// <summary>What is left of the speed of an enemy in the frost.</summary>
public sealed record CryoFlameSlowData(float SpeedMultiplier) : BuffData
{
    public override BuffData WithBonus(float bonus) => this with { SpeedMultiplier = SpeedMultiplier - bonus };

    protected override object[] Values(bool formatValue) => [ConvertToPercents(SpeedMultiplier)];
}

/// <summary>How likely one hit locks an enemy in ice, and for how many seconds.</summary>
/// <param name="Description">What the card says of the chance, which is tiny for one of the many hits of a jet.</param>
public sealed record CryoFlameTotalFreezeData(float Chance, float Length, string Description) : BuffData
{
    protected override object[] Values(bool formatValue) => [Description, Length];
}

/// <summary>What is left of an enemy's speed after a bullet, and after the booster's splash.</summary>
public sealed record PlasmaGunSlowBuffData(float BulletSlowPercent, float PlashSlowPercent) : BuffData
{
    public override BuffData WithBonus(float bonus) =>
        this with { BulletSlowPercent = BulletSlowPercent - bonus, PlashSlowPercent = PlashSlowPercent - bonus };

    protected override object[] Values(bool formatValue) =>
        [ConvertToPercents(BulletSlowPercent), ConvertToPercents(PlashSlowPercent)];
}

/// <summary>To how many more enemies the beam jumps, with what part of its damage.</summary>
public sealed record LaserAdditionalBulletBuffData(int EnemiesCount, float DamagePercent) : BuffData
{
    protected override object[] Values(bool formatValue) => [EnemiesCount, Factor(DamagePercent, formatValue)];
}

/// <summary>How an enemy explodes when it dies, with a part of its full health as damage.</summary>
public sealed record LaserExplosionData(float Radius, float EnemyHealthPercent, float Chance) : BuffData
{
    protected override object[] Values(bool formatValue) => [Radius, Percents(EnemyHealthPercent), Percents(Chance)];
}

/// <summary>How many small rockets leave an explosion, with what part of the large one's damage.</summary>
public sealed record NewRocketsAfterHitBuffData(int RocketsCount, float Damage) : BuffData
{
    protected override object[] Values(bool formatValue) => [RocketsCount];
}
