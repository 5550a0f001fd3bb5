/*
 * Puts the effect two units along X from the dying node and, when both have a sorting group, in
 * that node's drawing order.
 */
using System.Numerics;

namespace Zorvel.Gameplay.Combat;

/// <summary>The end of an enemy tower.</summary>
public sealed class TowerDeathEffect : DeathEffect
{
    private static readonly Vector2 Offset = new(2, 0);

    protected override void Place(Node effect, SortingGroup? group)
    {
        if (group != null && Get<SortingGroup>() is { } own)
            group.Order = own.Order;
        effect.Position = Node.Position + Offset;
    }
}
