using Zorvel.Gameplay.Level;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Combat;

/// <summary>The end of an enemy.</summary>
public sealed class EntityDeathEffect : DeathEffect
{
    public void UpdateDeathEffect(EffectName effectName) => EffectName = effectName;

    protected override void Place(Node effect, SortingGroup? group)
    {
        if (group != null)
            group.Order = OrderInLayerConstants.EnemyDiedEffect;
        effect.Position = Node.Position;
    }
}
