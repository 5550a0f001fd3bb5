using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Deals the blows of a boss, and brings his minions.</summary>
public sealed class BossAttacker : Component
{
    private static readonly ContactFilter Victims = ContactFilter.Of(PlayerLayers.PlayerTower);

    private readonly List<Collider> _contactResults = [];
    private BossDamageData _damageData = null!;
    private BossDamageData _formulaDamageData = null!;
    private ManualSpawn? _manuallySpawnEnemyCallback;
    private int _spawnEnemyIndex;

    /// <summary>Every check hurts all that lies in it, so his clips switch it on only while a blow lands.</summary>
    public required Collider AttackArea { get; init; }

    public WeaponAttackEffectComponent? EffectComponent { get; init; }

    /// <summary>Lets his minions out, if he brings any.</summary>
    public BossDistanceSpawningAttackComponent? DistanceAttackComponent { get; init; }

    /// <summary>Against blocks.</summary>
    public float AttackPower { get; private set; }

    /// <param name="formulaAttack">Against the hero.</param>
    public void Init(float baseAttack, float formulaAttack)
    {
        (_damageData, _formulaDamageData) = (new BossDamageData(baseAttack), new BossDamageData(formulaAttack));
        AttackPower = baseAttack;
        DistanceAttackComponent?.Init(Node.Need<BaseBoss>());
    }

    public void SetMinions(ManualSpawn manuallySpawnEnemyCallback, int spawnEnemyIndex) =>
        (_manuallySpawnEnemyCallback, _spawnEnemyIndex) = (manuallySpawnEnemyCallback, spawnEnemyIndex);

    public void Attack()
    {
        AttackArea.Overlap(Victims, _contactResults);
        foreach (var collider in _contactResults)
        {
            if (GameplayTools.GetHealthableByCollider(collider) is not { } victim)
                continue;
            victim.TakeDamage(victim is PlayerOnTower ? _formulaDamageData : _damageData);
            EffectComponent?.Attack(victim);
        }
    }

    /// <summary>None if he may bring nobody, or the level is full.</summary>
    public SimpleEnemy? SpawnEnemiesManually(Vector2 spawnPos) => _manuallySpawnEnemyCallback?.Invoke(_spawnEnemyIndex, spawnPos, SkinRandomizer.AnySkin);
}
