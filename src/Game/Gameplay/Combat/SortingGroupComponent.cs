namespace Zorvel.Gameplay.Combat;

/// <summary>Where a thing of the battle is drawn.</summary>
public sealed class SortingGroupComponent : Component
{
    public SortingGroup? SortingGroup { get; init; }

    public int SortingOrder => SortingGroup?.Order ?? 0;

    public void SetSortingOrder(int order)
    {
        if (SortingGroup != null)
            SortingGroup.Order = order;
    }
}
