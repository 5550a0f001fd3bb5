using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Combat;

/// <summary>The way of every hit: from the damage dealt over the lost health to death.</summary>
public sealed class EntityDamageComponent : Component
{
    private GlobalCalculator _tally = null!;
    private HealthComponent _healthComponent = null!;
    private Healthable _healthable = null!;
    private HealthableView? _healthableView;
    private InvulnerabilityHandler? _invulnerabilityHandler;

    /// <summary>After each hit that counted, and after the death that it may have brought.</summary>
    public event Action<DamageData>? OnDamageTaken;

    public void TakeDamage(DamageData damageData)
    {
        if (_invulnerabilityHandler is { IsInvulnerable: true } || !_healthComponent.IsAlive)
            return;
        var taken = Math.Min(damageData.Damage, _healthComponent.Health);
        _tally.Damage += taken;
        _healthComponent.DealDamage(taken);
        if (World.Events.IsRead)
            World.Events.Add(Node.Name, "hit", taken);
        if (_healthComponent.Health > 0)
            _healthableView?.DamageEffect();

        var place = damageData.DamagePosition;
        var told = Resolve(damageData, taken);
        // Whoever stops listening because of the death still hears of the hit that brought it.
        var listeners = OnDamageTaken;
        if (_healthComponent.Health <= 0)
            _healthable.Die(told);
        listeners?.Invoke(told);
        // Dealers hit several with one record, each in a place of his own.
        damageData.DamagePosition = place;
    }

    protected override void OnCreate()
    {
        _tally = GlobalCalculator.Of(World);
        _healthComponent = Node.Need<HealthComponent>();
        _healthable = Node.Need<Healthable>();
        _healthableView = Get<HealthableView>();
        _invulnerabilityHandler = Get<InvulnerabilityHandler>();
    }

    protected override void OnDestroy() => OnDamageTaken = null;

    /// <summary>
    /// What listeners are told: hits of weapons, enemies and their like as they were dealt, others as they were taken.
    /// </summary>
    private DamageData Resolve(DamageData damageData, float taken)
    {
        var told = damageData is WeaponDamageData or PlayerWeaponDamageData or BoosterDamageData or BuffDamageData
            or EnemyDamageData or BossDamageData
            ? damageData
            : new DamageData(taken, damageData.CurrentDamageType)
            {
                DamagePosition = damageData.DamagePosition,
                IsCritical = damageData.IsCritical,
                IsForcedKill = damageData.IsForcedKill,
            };
        if (told.DamagePosition == Vector2.Zero)
            told.DamagePosition = _healthable.DamageColliderComponent.GetRandomDamagePoint();
        return told;
    }
}
