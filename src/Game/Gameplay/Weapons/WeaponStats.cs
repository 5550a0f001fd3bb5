using Zorvel.Gameplay.Stats;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The numbers of one weapon; buffs and boosters change them by modifiers.</summary>
public sealed record WeaponStats(
    Stat<float> AttackPower, Stat<float> CritChance, Stat<float> CritDamageScale, Stat<float> AttackTime, Stat<float> ReloadTime);
