namespace Zorvel.Data;

/// <summary>One saved block of the player's tower.</summary>
public sealed class BlockData
{
    public int blockLvl;
    public int orderInTower;
    public int cost;
    public WeaponData? weaponData;

    public bool IsModify() => blockLvl > 0 || weaponData is not null;
}

/// <summary>The saved blocks of one mode's tower.</summary>
public sealed class BlocksList
{
    public List<BlockData> list = [];
}
