using Zorvel.Data;

namespace Zorvel.Gameplay.Combat;

/// <summary>Burns the enemy on which it is, then removes itself.</summary>
public sealed class TakeDamageByTimeComponent : Component, IUpdate
{
    private Healthable _healthable = null!;
    private BuffDamageData _damageData = null!;
    private float _timeBetweenDamage;
    private float _nextDamage = float.MaxValue;
    private float _end;

    public event Action? OnEffectEnded;

    public bool HasEnded { get; private set; }

    /// <summary>Sets the damage and lets the burning last its full time from now on. A jet does so with each of its hits.</summary>
    public void Initialize(FlameThrowerBurningData data, float damage, BuffType buffType)
    {
        _damageData ??= new BuffDamageData(0, buffType, DamageType.AOE);
        _damageData.Damage = data.Damage * damage;
        _timeBetweenDamage = data.TimeBetweenDamage;
        _end = World.Clock.Time + data.Duration;
    }

    /// <summary>Begins with the first hit at once.</summary>
    public void StartDealDamage() => DealDamage();

    public void Update()
    {
        if (World.Clock.Time >= _end || !_healthable.HealthComponent.IsAlive)
            End();
        else if (World.Clock.Time >= _nextDamage)
            DealDamage();
    }

    protected override void OnCreate() => _healthable = Node.Need<Healthable>();

    private void DealDamage()
    {
        _nextDamage = World.Clock.Time + _timeBetweenDamage;
        _damageData.DamagePosition = _healthable.DamageColliderComponent.GetRandomDamagePoint();
        _healthable.TakeDamage(_damageData);
    }

    private void End()
    {
        HasEnded = true;
        OnEffectEnded?.Invoke();
        Destroy();
    }
}
