using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Makes enemies stand and see stars. Each stun has its own timer, and the first that runs out frees the enemy.</summary>
public sealed class StunMechanism(World world, IEffectsService effectsService, IAudioService audioService)
{
    /// <summary>With less drag than this a stunned body would slide or drift away.</summary>
    private const float LeastDrag = 5;

    private const float DragForMass = 0.1f;

    /// <summary>Those that have this mechanism's stars.</summary>
    private readonly HashSet<Healthable> _enemiesToStun = [];

    /// <summary>Ends with the stun, or with the enemy.</summary>
    public async Task ApplyStun(Healthable enemy, float stunTime)
    {
        if (enemy.LivingMover()?.GetRigidBody2D() is not { } body)
            return;
        SetStun(enemy, true);
        var brakes = body.Drag < LeastDrag;
        if (brakes)
            body.Drag = body.Mass * DragForMass;
        var stars = _enemiesToStun.Add(enemy) ? ShowStars(enemy) : null;

        var time = world.Waits.Seconds(stunTime);
        await world.Waits.Until(() => time.IsCompleted || enemy.IsGone || !enemy.HealthComponent.IsAlive);

        _enemiesToStun.Remove(enemy);
        if (enemy.IsGone)
            return;
        stars?.OnRelease();
        if (brakes)
            body.Drag = 0;
        SetStun(enemy, false);
    }

    /// <summary>Ice goes on holding an enemy that comes to.</summary>
    private static void SetStun(Healthable enemy, bool isStunned)
    {
        enemy.SetHeld(isStunned || enemy.HealthView.IsFrozen);
        (enemy as SimpleEnemy)?.EnemyAnimator.SetStun(isStunned);
    }

    private EffectPlayer? ShowStars(Healthable enemy)
    {
        world.Events.Add(enemy.Node.Name, "stunned");
        audioService.PlaySound(BuffSoundType.BuffStun);
        if (effectsService.GetEffect(EffectName.EnemyStun) is not { } stars)
            return null;
        stars.Node.SetParent(enemy.Node);
        stars.Node.Position = (enemy.HealthView.HealthBar?.Node ?? enemy.Node).Position;
        stars.Node.Need<SortingGroup>().Order = OrderInLayerConstants.LongDamageEffects;
        stars.PlayWithoutRelease();
        return stars;
    }
}
