namespace Zorvel.Data;

/// <summary>How a weapon attacks at one evolution level.</summary>
public sealed class WeaponUpgradeAttackConfig
{
    public float StartAttackPower;
    public float CritChance = 0.02f;
    public float CritDamageScale = 1.5f;
    public float UpgradeCoef;
    public float AttackTime;
    public float ReloadTime;
}
