using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Draws a wide enemy in parts, so that the tower stands between its far and its near legs.</summary>
public sealed class ElephantSpecialState : Component
{
    public SortingGroup? BackSortingGroup { get; init; }

    public SortingGroup? FrontSortingGroup { get; init; }

    public SortingGroup? BehindTowerSortingGroup { get; init; }

    /// <summary>Others can lift it.</summary>
    public bool EnableYMove { get; init; }

    /// <summary>Its near parts are drawn before all other wide enemies.</summary>
    public bool MaximumFront { get; init; }

    /// <summary>Starts the numbering of wide enemies anew, with every level.</summary>
    public static void ResetSortingOrders(World world) => world.Shared(static _ => new Numbering()).Last = 0;

    protected override void OnStart()
    {
        if (Node.Parent?.Get<SortingGroup>() is { } whole)
            whole.Enabled = false;
        if (!EnableYMove && Node.GetInParents<SimpleEnemy>() is { } enemy)
            enemy.Mover.Body.Freeze = Freeze.Y | Freeze.Rotation;
        if (BackSortingGroup != null)
            BackSortingGroup.Order = OrderInLayerConstants.ElephantBackLegs - IncreasedAdditiveSortingOrderValue();
        if (FrontSortingGroup != null)
        {
            var front = MaximumFront ? OrderInLayerConstants.ElephantMaxFrontLegs : OrderInLayerConstants.ElephantFrontLegs;
            FrontSortingGroup.Order = front + IncreasedAdditiveSortingOrderValue();
        }
        if (BehindTowerSortingGroup != null)
            BehindTowerSortingGroup.Order = OrderInLayerConstants.BehindTower;
    }

    private int IncreasedAdditiveSortingOrderValue() =>
        ++World.Shared(static _ => new Numbering()).Last % OrderInLayerConstants.MaxElephantAdditiveIncrement;

    private sealed class Numbering
    {
        public int Last { get; set; }
    }
}
