namespace Zorvel.Config;

/// <summary>What players of older versions get for their weapon levels.</summary>
public sealed class WeaponMigrationConfig
{
    public List<WeaponMigrationData> Data = [];
}
