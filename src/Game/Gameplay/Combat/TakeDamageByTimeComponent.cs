using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Abilities.Buffs;

namespace Zorvel.Gameplay.Combat;

/// <summary>Burns the enemy on which it is, then removes itself.</summary>
public sealed class TakeDamageByTimeComponent : Component
{
    private Healthable _healthable = null!;
    private BuffDamageData? _damageData;
    private float _timeBetweenDamage;
    private CancellationTokenSource? _lifeTimeCts;

    public event Action? OnEffectEnded;

    /// <summary>Sets the damage and lets the burning last its full time from now on.</summary>
    public void Initialize(FlameThrowerBurningData data, float damage, BuffType buffType)
    {
        _timeBetweenDamage = data.TimeBetweenDamage;
        _damageData = new BuffDamageData(data.Damage * damage, buffType, DamageType.AOE);
        _lifeTimeCts.CancelAndDisposeSafe();
        _lifeTimeCts = new CancellationTokenSource();
        EndAfter(data.Duration, _lifeTimeCts.Token).Forget();
    }

    /// <summary>Begins with the first hit at once. Call it once.</summary>
    public void StartDealDamage() => DealDamage().Forget();

    protected override void OnCreate() => _healthable = Node.Need<Healthable>();

    protected override void OnDestroy() => _lifeTimeCts.CancelAndDisposeSafe();

    private async Task EndAfter(float seconds, CancellationToken token)
    {
        await World.Waits.Seconds(seconds, token);
        OnEffectEnded?.Invoke();
        Destroy();
    }

    private async Task DealDamage()
    {
        while (_damageData is { } damage)
        {
            damage.DamagePosition = _healthable.DamageColliderComponent.GetRandomDamagePoint();
            _healthable.TakeDamage(damage);
            await World.Waits.Seconds(_timeBetweenDamage, DestroyToken);
        }
    }
}
