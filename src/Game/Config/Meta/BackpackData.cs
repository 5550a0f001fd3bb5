namespace Zorvel.Config;

/// <summary>Price and size of one backpack level.</summary>
public sealed class BackpackData
{
    public int Level;
    public int GemCost;
    public int GearCost;
    public int Capacity;
}
