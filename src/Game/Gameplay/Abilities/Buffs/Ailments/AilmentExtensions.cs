using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>What stuns, ice, slows and pushes share.</summary>
internal static class AilmentExtensions
{
    /// <summary>None for the dead, and for what cannot be held or pushed, such as a nest.</summary>
    public static EnemyMover? LivingMover(this Healthable enemy) => enemy.HealthComponent.IsAlive ? enemy.Mover() : null;

    /// <summary>Takes away its steps and its attack, or gives them back.</summary>
    public static void SetHeld(this Healthable enemy, bool isHeld)
    {
        if (enemy.Get<EnemyAttacker>() is { } attacker)
            attacker.CanAttack = !isHeld;
        var mover = enemy.Mover();
        mover?.SetStun(isHeld);
        if (isHeld)
            mover?.Stop();
    }

    /// <summary>Plays an effect once, before the middle of an enemy.</summary>
    public static void PlayOn(this IEffectsService effectsService, Healthable enemy, EffectName effectName)
    {
        if (effectsService.PlayAt(effectName, enemy.DamageColliderComponent.Center) is { } effect)
            effect.Node.Need<SortingGroup>().Order = OrderInLayerConstants.FrontRoadEffect;
    }

    /// <summary>One that flew may have another by now.</summary>
    private static EnemyMover? Mover(this Healthable enemy) => enemy is SimpleEnemy simple ? simple.Mover : enemy.Get<EnemyMover>();
}
