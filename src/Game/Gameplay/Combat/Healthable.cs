using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Combat;

/// <summary>
/// A thing that can be hit and die. Beside it on its node stand <see cref="Combat.HealthComponent"/>,
/// <see cref="EntityDamageComponent"/>, <see cref="Combat.DamageColliderComponent"/> and a <see cref="HealthableView"/>.
/// </summary>
public abstract class Healthable : Component
{
    [Inject] private readonly IAudioService _audioService = null!;

    /// <summary>Once, at its death.</summary>
    public event Action? OnDied;

    /// <summary>After all whom its death concerns have heard of it: for what is only to be seen.</summary>
    public event Action? OnFallen;

    /// <summary>When it is taken away alive.</summary>
    public event Action? OnAliveHealthableDestroy;

    public HealthComponent HealthComponent => field ??= Node.Need<HealthComponent>();

    public EntityDamageComponent DamageComponent => field ??= Node.Need<EntityDamageComponent>();

    public DamageColliderComponent DamageColliderComponent => field ??= Node.Need<DamageColliderComponent>();

    public HealthableView HealthView => field ??= Node.Need<HealthableView>();

    public SoundType DeathSoundType { get; set; }

    /// <summary>Heard as long as one of its kind lives.</summary>
    public SoundType AliveSoundType { get; set; }

    public bool PlayAdditionalDeathSound { get; set; } = true;

    /// <summary>The hit that killed it.</summary>
    public DamageData? DeathbedDamageData { get; private set; }

    protected IAudioService AudioService => _audioService;

    public virtual void InitHealth(float health)
    {
        HealthComponent.InitHealth(health);
        HealthView.Construct(HealthComponent);
    }

    public virtual void InitHealth(float currentHealth, float maxHealth)
    {
        HealthComponent.InitHealth(currentHealth, maxHealth);
        HealthView.Construct(HealthComponent);
        HealthView.FinEffect();
    }

    public virtual void TakeDamage(DamageData damageData) => DamageComponent.TakeDamage(damageData);

    public void ForceKill() => TakeDamage(new DamageData(HealthComponent.CurrentFullHealth, DamageType.None) { IsForcedKill = true });

    /// <summary>What happens at its death. Kinds add to it and call this first.</summary>
    protected virtual void DiedAction(DamageData lastDamageData)
    {
        DeathbedDamageData = lastDamageData;
        World.Events.Add(Node.Name, "died");
        OnDied?.Invoke();
        OnFallen?.Invoke();
        _audioService.PlaySound(DeathSoundType, at: Node);
        if (PlayAdditionalDeathSound)
            _audioService.PlaySound(SoundType.AdditionalCreatureDeath, at: Node);
    }

    protected override void OnDestroy()
    {
        if (HealthComponent.IsAlive)
            OnAliveHealthableDestroy?.Invoke();
        (OnDied, OnFallen) = (null, null);
    }

    internal void Die(DamageData lastDamageData) => DiedAction(lastDamageData.Copy());
}

/// <summary>A part that can be shot off by itself, such as a shield.</summary>
public sealed class LinkedHealthableItem : Healthable
{
    /// <summary>What its loss sets off.</summary>
    public List<Action> OnDeathEvent { get; init; } = [];

    protected override void DiedAction(DamageData lastDamageData)
    {
        base.DiedAction(lastDamageData);
        foreach (var action in OnDeathEvent)
            action();
    }
}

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
