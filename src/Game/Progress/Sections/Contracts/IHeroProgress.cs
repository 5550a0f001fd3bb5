using Zorvel.Data;
using Zorvel.Progress.Models;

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
