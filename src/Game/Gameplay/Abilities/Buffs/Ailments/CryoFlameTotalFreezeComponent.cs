/*
 * Freezes an enemy by holding its movement, its animation and its sliding along X, and undoes all
 * of it when the component goes. Freeze adds the component, applies the hold and sets the time
 * after which it is destroyed. The end of that time and the enemy's death both lead to
 * RemoveFreeze. Freeze makes no check of its own, so CanFreeze has to be asked first.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Stats;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;
using Zorvel.Services.Icons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Holds its enemy in a block of ice as long as it is there. If the tower touches the ice, both go to pieces.</summary>
public sealed class CryoFlameTotalFreezeComponent : Component
{
    /// <summary>
    /// Kept in a field so that thawing can take away the same modifier that freezing added.
    /// </summary>
    private readonly TotalFreezeMultiplier _standstill = new(0);

    [Inject] private readonly IEffectsService _effectsService = null!;
    [Inject] private readonly IIconService _iconService = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    private SimpleEnemy _enemy = null!;
    private Stat<float> _speedLimit = null!;
    private Body _body = null!;
    private CollisionObserver _colliderObserver = null!;
    /// <summary>
    /// Also marks that the freeze is in force: it is null before the ice is put around the enemy
    /// and again after the thaw.
    /// </summary>
    private Node? _ice;
    private bool _couldSlide;

    /// <summary>One that is in ice must thaw first.</summary>
    public static bool CanFreeze(Healthable enemy) => enemy.AsVictim() != null && enemy.Get<CryoFlameTotalFreezeComponent>() == null;

    public static CryoFlameTotalFreezeComponent Freeze(SimpleEnemy enemy, float seconds, Container container)
    {
        var freeze = container.Add<CryoFlameTotalFreezeComponent>(enemy.Node);
        freeze.ApplyFreeze(enemy);
        freeze.Destroy(seconds);
        return freeze;
    }

    protected override void OnDestroy() => RemoveFreeze();

    private void ApplyFreeze(SimpleEnemy enemy)
    {
        (_enemy, _speedLimit, _body) = (enemy, enemy.Mover.SpeedLimit, enemy.Mover.Body);
        SetFrozen(true);
        _speedLimit.AddModifier(_standstill);
        // Read before the flag is set, so that thawing frees X only if it was free before. A body
        // that was already locked stays locked.
        _couldSlide = !_body.Freeze.HasFlag(Engine.Freeze.X);
        _body.Freeze |= Engine.Freeze.X;
        _colliderObserver = Node.Add<CollisionObserver>();
        _colliderObserver.OnCollision += OnCollision;
        enemy.HealthComponent.IsAlive.OnValueChanged += OnDeath;

        _ice = IceBlock.PutAround(enemy, _iconService.GetTotalFreezeSprite());
        _effectsService.PlayOn(enemy, EffectName.TotalFreeze);
        _audioService.PlaySound(BuffSoundType.BuffFreeze, at: Node);
        World.Events.Add(Node.Name, "frozen");
    }

    private void RemoveFreeze()
    {
        // Death calls this directly and then destroys the component, which calls it again through
        // OnDestroy. The second call finds no ice and must not undo the hold twice.
        if (_ice == null)
            return;
        _ice.Destroy();
        _ice = null;
        _enemy.HealthComponent.IsAlive.OnValueChanged -= OnDeath;
        _colliderObserver.OnCollision -= OnCollision;
        _colliderObserver.Destroy();
        if (_couldSlide)
            _body.Freeze &= ~Engine.Freeze.X;
        _speedLimit.RemoveModifier(_standstill);
        SetFrozen(false);
    }

    private void SetFrozen(bool isFrozen)
    {
        _enemy.SetHeld(Hold.Ice, isFrozen);
        _enemy.HealthView.IsFrozen = isFrozen;
        _enemy.EnemyAnimator.Anim.Speed = isFrozen ? 0 : 1;
    }

    private void OnCollision(Contact contact)
    {
        // The kill is not followed by any cleaning up here, because OnDeath listens to IsAlive and
        // does the crushing and thawing.
        if (contact.Other.Node.Layer == PlayerLayers.PlayerTower)
            _enemy.ForceKill();
    }

    private void OnDeath(bool isAlive)
    {
        _effectsService.PlayOn(_enemy, EffectName.FrozenEnemyCrush);
        _audioService.PlaySound(BuffSoundType.BuffIceCrush, at: Node);
        RemoveFreeze();
        Destroy();
    }
}
