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
