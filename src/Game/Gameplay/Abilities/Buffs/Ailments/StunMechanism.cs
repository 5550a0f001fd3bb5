using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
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
    private readonly HashSet<SimpleEnemy> _enemiesToStun = [];

    /// <summary>A crowd in a saw has dozens at a time, so one wait watches them all.</summary>
    private readonly List<Stun> _stuns = [];

    /// <summary>It ends with its time, or with the enemy.</summary>
    public void ApplyStun(Healthable enemy, float stunTime)
    {
        if (enemy.AsVictim() is not { } victim)
            return;
        var body = victim.Mover.Body;
        SetStun(victim, true);
        var brakes = body.Drag < LeastDrag;
        if (brakes)
            body.Drag = body.Mass * DragForMass;
        _stuns.Add(new Stun(victim, world.Clock.Time + stunTime, brakes ? body : null, _enemiesToStun.Add(victim) ? ShowStars(victim) : null));
        if (_stuns.Count == 1)
            world.Waits.While(EndDueStuns).Forget();
    }

    /// <summary>True while some go on.</summary>
    private bool EndDueStuns()
    {
        for (var i = _stuns.Count - 1; i >= 0; i--)
        {
            var stun = _stuns[i];
            if (world.Clock.Time < stun.End && stun.Enemy.IsLiving())
                continue;
            _stuns.RemoveAt(i);
            Lift(stun);
        }
        return _stuns.Count > 0;
    }

    private void Lift(Stun stun)
    {
        _enemiesToStun.Remove(stun.Enemy);
        if (stun.Enemy.IsGone)
            return;
        stun.Stars?.OnRelease();
        stun.Braked?.Drag = 0;
        SetStun(stun.Enemy, false);
    }

    private static void SetStun(SimpleEnemy enemy, bool isStunned)
    {
        enemy.SetHeld(Hold.Stun, isStunned);
        enemy.EnemyAnimator.SetStun(isStunned);
    }

    private EffectPlayer? ShowStars(SimpleEnemy enemy)
    {
        world.Events.Add(enemy.Node.Name, "stunned");
        audioService.PlaySound(BuffSoundType.BuffStun, at: enemy.Node);
        if (effectsService.GetEffect(EffectName.EnemyStun) is not { } stars)
            return null;
        stars.Node.SetParent(enemy.Node);
        stars.Node.Position = (enemy.HealthView.HealthBar?.Node ?? enemy.Node).Position;
        stars.Node.Need<SortingGroup>().Order = OrderInLayerConstants.LongDamageEffects;
        stars.PlayWithoutRelease();
        return stars;
    }

    private readonly record struct Stun(SimpleEnemy Enemy, float End, Body? Braked, EffectPlayer? Stars);
}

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
