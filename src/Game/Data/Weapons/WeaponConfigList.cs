namespace Zorvel.Data;

/// <summary>Reach and templates of every weapon kind.</summary>
public sealed record WeaponConfigList(IReadOnlyList<WeaponConfig> WeaponConfigs)
{
    public WeaponConfig GetWeaponConfig(WeaponType weaponType) =>
        WeaponConfigs.First(config => config.WeaponType == weaponType);

    /// <summary>The template of an evolution level; levels past the last look like the last.</summary>
    public string GetWeaponLevelConfig(WeaponType type, int weaponLevel)
    {
        var config = GetWeaponConfig(type);
        return config.Templates[Math.Min(weaponLevel, config.MaxLevel)];
    }

    public int LastLevelByType(WeaponType weaponType) => GetWeaponConfig(weaponType).MaxLevel;
}

/// <summary>A weapon kind with the template of each of its evolution levels.</summary>
public record WeaponConfig(WeaponType WeaponType, IReadOnlyList<string> Templates)
{
    public WeaponDistanceType DistanceType => WeaponType.ToDistanceType();

    public int MaxLevel => Templates.Count - 1;
}

/// <param name="BulletsToShoot">In one volley, before buffs.</param>
public sealed record PlasmaGunWeaponConfig(IReadOnlyList<string> Templates, int BulletsToShoot) : WeaponConfig(WeaponType.PlasmaGun, Templates);
