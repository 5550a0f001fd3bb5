/*
 * Puts the effect at the dead enemy's position and, if it has a SortingGroup, in the
 * EnemyDiedEffect order.
 */
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Combat;

/// <summary>The end of an enemy.</summary>
public sealed class EntityDeathEffect : DeathEffect
{
    protected override void Place(Node effect, SortingGroup? group)
    {
        if (group != null)
            group.Order = OrderInLayerConstants.EnemyDiedEffect;
        effect.Position = Node.Position;
    }
}
