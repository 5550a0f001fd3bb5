using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>What stuns, ice, slows and pushes share.</summary>
internal static class AilmentExtensions
{
    /// <summary>None for the dead, and for what cannot be held or pushed, such as a nest or a boss.</summary>
    public static SimpleEnemy? AsVictim(this Healthable enemy) => enemy.HealthComponent.IsAlive ? enemy as SimpleEnemy : null;

    /// <summary>Plays an effect once, before the middle of an enemy.</summary>
    public static void PlayOn(this IEffectsService effectsService, Healthable enemy, EffectName effectName)
    {
        if (effectsService.PlayAt(effectName, enemy.DamageColliderComponent.Center) is { } effect)
            effect.Node.Need<SortingGroup>().Order = OrderInLayerConstants.FrontRoadEffect;
    }
}
