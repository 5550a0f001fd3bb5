using Zorvel.Data;

namespace Zorvel.Progress;

/// <summary>The saved weapon levels, details and kits.</summary>
public interface IWeaponProgress : IPersistent
{
    WeaponModel Model { get; }
    void SetWeaponLevel(WeaponType type, int level, bool notify);
    int GetWeaponLevel(WeaponType weaponType);
    void SetDetailsCount(WeaponType type, int count, bool notify);
    int GetDetailsCount(WeaponType type);
    List<WeaponDetailWeight> GetWeaponDetailWeights();
}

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

public sealed class WeaponProgress(World world) : MigratedSection<WeaponModel>(ProgressType.Weapon, world), IWeaponProgress
{
    protected override ref bool IsMigration => ref Model.IsMigration;

    public void SetWeaponLevel(WeaponType type, int level, bool notify)
    {
        Model.Leveling.FindOrAdd(entry => entry.Type == type, () => new() { Type = type }).Level = level;
        SaveData(notify);
    }

    public int GetWeaponLevel(WeaponType weaponType) =>
        Model.Leveling.Find(entry => entry.Type == weaponType)?.Level ?? 1;

    public void SetDetailsCount(WeaponType type, int count, bool notify)
    {
        Model.Detail.FindOrAdd(entry => entry.Type == type, () => new() { Type = type }).Details = count;
        SaveData(notify);
    }

    public int GetDetailsCount(WeaponType type) => Model.Detail.Find(entry => entry.Type == type)?.Details ?? 0;

    public List<WeaponDetailWeight> GetWeaponDetailWeights()
    {
        var weights = Model.WeaponDetailsWeightData;
        if (weights.WeightsData is not { Count: > 0 })
        {
            weights.FirstInit();
            Save();
        }
        return weights.WeightsData!;
    }

    protected override void MoveIn(OldSave old)
    {
        foreach (var type in Enum.GetValues<WeaponType>())
        {
            if (old.Number($"WeaponLevelingDataKey{type}") is { } level)
                SetWeaponLevel(type, level, false);
            if (old.Number($"WeaponDetailsCurrencyDataKey{type}") is { } count)
                SetDetailsCount(type, count, false);
        }
        Model.KitClassic = old.Record<WeaponKit>("ClassicWeaponLevelKitDataKey") ?? Model.KitClassic;
        Model.KitBoss = old.Record<WeaponKit>("BossWeaponLevelKitDataKey") ?? Model.KitBoss;
        Model.KitStatic = old.Record<WeaponKitStatic>("StaticWeaponLevelKitDataKey") ?? Model.KitStatic;
    }
}
