/*
 * Lets a dying enemy hurt those around it, by chance. Initialize hooks the enemy's IsAlive and
 * must run before UpdateData, which reads that enemy's health; until UpdateData has run, radius
 * and damage are zero. At death OnDead rolls the chance, shows the effect and calls Burst, which
 * hits whoever stands in the circle.
 */
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Combat;

/// <summary>May let the enemy on which it is explode when it dies.</summary>
public sealed class DealDamageAfterDeathInRadiusComponent : Component
{
    [Inject] private readonly IEffectsService _effectsService = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    private Healthable _entity = null!;
    private EffectName _effectName;
    private float _radius;
    private float _chance;
    private float _damage;

    public void Initialize(LaserExplosionData data, Healthable enemy, EffectName effectName)
    {
        _effectName = effectName;
        _entity = enemy;
        _chance = data.Chance;
        enemy.HealthComponent.IsAlive.OnValueChanged += OnDead;
    }

    /// <summary>Takes over another radius and damage; the chance stays.</summary>
    public void UpdateData(LaserExplosionData data)
    {
        _radius = data.Radius;
        // Worked out only at this call: a share of 0.2 and a full health of 50 give 10, even if
        // the maximum changes later.
        _damage = data.EnemyHealthPercent * _entity.HealthComponent.CurrentFullHealth;
    }

    protected override void OnDestroy() => _entity.HealthComponent.IsAlive.OnValueChanged -= OnDead;

    private void OnDead(bool isAlive)
    {
        if (RandomExtensions.GetRandom(0f, 1f) > _chance || isAlive)
            return;
        if (_effectsService.GetEffect(_effectName) is { } effect)
        {
            effect.Node.Position = _entity.DamageColliderComponent.GetRandomDamagePoint();
            effect.Play();
        }
        _audioService.PlaySound(BuffSoundType.BuffBurst, at: Node);
        Burst();
    }

    /// <summary>Its victims may burst in their turn.</summary>
    private void Burst()
    {
        var lists = World.Physics.SpareLists;
        // Held until the loop ends, since a victim's own Burst may take a list meanwhile.
        var victims = lists.Take();
        World.Physics.OverlapCircle(Node.Position, _radius, PlayerLayers.EnemyFilter, victims);
        // One record can serve all victims, because TakeDamage puts its DamagePosition back after
        // each hit.
        var burst = new BuffDamageData(_damage, BuffType.laserExplosionAfterDeath, DamageType.AOE);
        foreach (var collider in victims)
            GameplayTools.GetHealthableByCollider(collider)?.DamageComponent.TakeDamage(burst);
        lists.Return(victims);
    }
}
