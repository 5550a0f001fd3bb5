namespace Zorvel.Gameplay.Towers;

/// <summary>Draws a block with its weapon and bar as one thing, as long as it is enabled.</summary>
public sealed class GeneralSortingGroup : Component
{
    private readonly SortingGroup _sortingGroup = new() { Enabled = false };

    public void Enable() => _sortingGroup.Enabled = true;

    public void Disable() => _sortingGroup.Enabled = false;

    public void SetSortingOrder(int order) => _sortingGroup.Order = order;

    protected override void OnCreate() => Node.Add(_sortingGroup);
}
