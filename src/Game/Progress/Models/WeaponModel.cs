using Zorvel.Data;

namespace Zorvel.Progress.Models;

/// <summary>The account-wide weapon levels, the gathered details and the weapon kits of each mode.</summary>
public sealed class WeaponModel : IModelProgress
{
    public bool IsMigration;
    public bool IgGlobalLevelingMigrated;
    public List<WeaponLevelingSetup> Leveling = [];
    public List<WeaponDetailSetup> Detail = [];
    public WeaponKit KitClassic = new();
    public WeaponKit KitBoss = new();
    public WeaponKitStatic KitStatic = new();
    public WeaponDetailsWeightData WeaponDetailsWeightData = new();
    public bool IsLevelingWindowUnlocked;

    public WeaponKit CurrentKit(GameMode gameMode) => gameMode.Choose(KitClassic, KitBoss);
}
