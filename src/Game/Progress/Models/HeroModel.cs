/*
 * Stores the hero's section as fields matched by name, so a renamed field no longer finds its
 * stored value; the lists start empty, not null.
 */
using Zorvel.Data;

namespace Zorvel.Progress.Models;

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
