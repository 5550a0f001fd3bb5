namespace Zorvel.Gameplay.Level;

/// <summary>The root of a level's scenery.</summary>
public sealed class LevelVariant : Component
{
    public void SetSortingOrder(int order) => Node.Need<SortingGroup>().Order = order;
}
