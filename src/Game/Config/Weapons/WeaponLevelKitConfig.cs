namespace Zorvel.Config;

/// <summary>The weapon kits that open from level to level, and those given once all have opened.</summary>
public sealed class WeaponLevelKitConfig
{
    public List<WeaponLevelKitData> Kits = [];
    public List<WeaponLevelKitData> PreparedKits = [];
}
