/*
 * Gives the tent the tower's drawing order on creation, and lets callers read its position or
 * switch off its whole node.
 */
using System.Numerics;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Towers;

/// <summary>The hero's tent at the back of the carriage.</summary>
public sealed class PlayerTentViewComponent : Component
{
    public required SortingGroup TentSortingGroup { get; init; }

    public Vector2 TentPosition => TentSortingGroup.Node.Position;

    public void Disable() => TentSortingGroup.Node.SetActive(false);

    protected override void OnCreate() => TentSortingGroup.Order = OrderInLayerConstants.Tower;
}
