using Zorvel.Data;

namespace Zorvel.Progress;

/// <summary>The hero's saved equipment and backpack.</summary>
public interface IHeroProgress : IPersistent
{
    /// <summary>The hero has more than a save may hold, and these had to go.</summary>
    event Action<IReadOnlyList<PlayerStuffData>>? OnDuplicatesRemoved;

    HeroModel Model { get; }
    void AddStuff(PlayerStuffData data, bool anyStuffWasGet);
    void AddStuff(List<PlayerStuffData> data);

    /// <summary>Puts an item on in place of the one that is worn; where none is worn, nothing happens.</summary>
    void ApplySingleStuff(PlayerStuffData data);

    void SetLevel(PlayerStuffType stuffType, int newLvl);
    void SetInventoryAmount(PlayerStuffType stuffType, int amount, bool notify);
    int GetInventoryAmount(PlayerStuffType stuffType);
    PlayerStuffData? GetAppliedSingleStuff(PlayerStuffType stuffType);
    void SetSlotLevel(PlayerStuffType stuffType, int level, bool notify);

    /// <summary>Without a level of its own a slot has that of its best item.</summary>
    int GetSlotLevel(PlayerStuffType stuffType);
    int BackpackLevel { get; set; }
    int BackpackGoldCount { get; set; }

    /// <summary>Takes out and returns all that is neither worn nor better than what is worn.</summary>
    List<PlayerStuffData> RemoveTrash();

    /// <summary>The best item of each kind that is worn; of the worn items themselves only those asked for.</summary>
    List<PlayerStuffData> GetBestStuffListPerTypes(bool includeApplied);
}

/// <summary>The hero's equipment and backpack.</summary>
public sealed class HeroModel : IModelProgress
{
    public bool IsMigration;
    public int BackpackLevel = 1;
    public bool AnyStuffWasGet;
    public int BackpackGoldCount;
    public List<PlayerStuffData> Stuff = [];
    public List<PlayerStuffSlotData> Slot = [];
    public List<PlayerStuffInventoryData> Inventory = [];
}

public sealed class HeroProgress(World world) : MigratedSection<HeroModel>(ProgressType.Hero, world), IHeroProgress
{
    /// <summary>With more items than this, one of each kind, level and rarity is kept.</summary>
    public const int MAX_STUFF = 1000;

    public event Action<IReadOnlyList<PlayerStuffData>>? OnDuplicatesRemoved;

    protected override ref bool IsMigration => ref Model.IsMigration;

    protected override string OldName => "Player stuff";

    public int BackpackLevel
    {
        get => Model.BackpackLevel;
        set => Save(ref Model.BackpackLevel, value);
    }

    public int BackpackGoldCount
    {
        get => Model.BackpackGoldCount;
        set => Save(ref Model.BackpackGoldCount, value);
    }

    private PlayerStuffType[] AllStuffTypes => Enum.GetValues<PlayerStuffType>();

    public override void SaveData(bool notify)
    {
        if (RemoveDuplicates())
            base.SaveData(true);
        base.SaveData(notify);
    }

    public void AddStuff(PlayerStuffData data, bool anyStuffWasGet)
    {
        Model.Stuff.Add(data);
        Save(ref Model.AnyStuffWasGet, anyStuffWasGet);
    }

    public void AddStuff(List<PlayerStuffData> data)
    {
        Model.Stuff.AddRange(data);
        Save(ref Model.AnyStuffWasGet, Model.AnyStuffWasGet || data.Count > 0);
    }

    public void ApplySingleStuff(PlayerStuffData data)
    {
        if (GetAppliedSingleStuff(data.stuffType) is not { } worn)
            return;
        worn.isApplied = false;
        Save(ref data.isApplied, true);
    }

    public void SetLevel(PlayerStuffType stuffType, int newLvl)
    {
        foreach (var item in OfType(stuffType))
            item.levelNum = newLvl;
        Save();
    }

    public void SetInventoryAmount(PlayerStuffType stuffType, int amount, bool notify)
    {
        Model.Inventory.FindOrAdd(entry => entry.StuffType == stuffType, () => new() { StuffType = stuffType }).Amount = amount;
        SaveData(notify);
    }

    public int GetInventoryAmount(PlayerStuffType stuffType) =>
        Model.Inventory.Find(entry => entry.StuffType == stuffType)?.Amount ?? 0;

    public PlayerStuffData? GetAppliedSingleStuff(PlayerStuffType stuffType) =>
        OfType(stuffType).FirstOrDefault(item => item.isApplied);

    public void SetSlotLevel(PlayerStuffType stuffType, int level, bool notify)
    {
        Model.Slot.FindOrAdd(entry => entry.StuffType == stuffType, () => new() { StuffType = stuffType }).Level = level;
        SaveData(notify);
    }

    public int GetSlotLevel(PlayerStuffType stuffType) =>
        Model.Slot.Find(entry => entry.StuffType == stuffType)?.Level ?? GetMaxLvl(stuffType);

    public List<PlayerStuffData> RemoveTrash()
    {
        var kept = GetBestStuffListPerTypes(false).Concat(Model.Stuff.Where(item => item.isApplied)).ToHashSet();
        var trash = Model.Stuff.Where(item => !kept.Contains(item)).Distinct().ToList();
        Model.Stuff.RemoveAll(item => !kept.Contains(item));
        Save();
        return trash;
    }

    public List<PlayerStuffData> GetBestStuffListPerTypes(bool includeApplied)
    {
        var result = new List<PlayerStuffData>();
        foreach (var stuffType in AllStuffTypes)
        {
            if (GetAppliedSingleStuff(stuffType) is not { } worn)
                continue;
            var best = OfType(stuffType).MaxBy(item => item.Effect())!;
            if (includeApplied || worn.Effect() < best.Effect())
                result.Add(best);
        }
        return result;
    }

    protected override void AfterSet(bool notify)
    {
        RemoveDuplicates();
        if (notify)
            Save();
    }

    protected override void MoveIn(OldSave old)
    {
        if (old.Record<PlayerStuffSetup>("PlayerStuffKey") is { } setup)
        {
            Model.AnyStuffWasGet = setup.anyStuffWasGet;
            Model.Stuff.AddRange(setup.List);
        }
        foreach (var stuffType in AllStuffTypes)
        {
            if (old.Number($"InventoryDesignsCurrencyKey{stuffType}") is { } amount)
                SetInventoryAmount(stuffType, amount, false);
            if (old.Number($"InventorySlotLevelNum{stuffType}") is { } level)
                SetSlotLevel(stuffType, level, false);
        }
    }

    private int GetMaxLvl(PlayerStuffType stuffType) =>
        OfType(stuffType).Select(item => item.levelNum).DefaultIfEmpty(1).Max();

    private IEnumerable<PlayerStuffData> OfType(PlayerStuffType stuffType) =>
        Model.Stuff.Where(item => item.stuffType == stuffType);

    /// <summary>Tells whether there were too many items.</summary>
    private bool RemoveDuplicates()
    {
        if (Model.Stuff.Count <= MAX_STUFF)
            return false;
        var (worn, others) = (Model.Stuff.Where(item => item.isApplied), Model.Stuff.Where(item => !item.isApplied));
        PlayerStuffData[] kept = [.. worn, .. others.DistinctBy(item => (item.stuffType, item.levelNum, item.rarityIndex))];
        PlayerStuffData[] removed = [.. Model.Stuff.Except(kept)];
        Model.Stuff.Clear();
        Model.Stuff.AddRange(kept);
        // Whoever hears of them saves again.
        if (removed.Length > 0)
            OnDuplicatesRemoved?.Invoke(removed);
        return true;
    }
}
