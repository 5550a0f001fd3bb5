/*
 * Deals the damage of a plasma shell's landing and spawns the effects around it. Init stores the
 * power, weapon data and buffs that the other methods read, so it has to come first; it then
 * starts AttackFlow, which plays the clip and keeps _acidDamage set while the pool lasts. Update
 * drives the acid through that field, and both the acid and BubbleDamage end in Damage.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>
/// Where a plasma shell comes down: a big bubble bursts, small ones fly off, and a pool of acid stays for a while. It lies on a pooled
/// effect, whose animation calls for each of these.
/// </summary>
public sealed class PlasmaBoosterBlow : Component, IUpdate
{
    private const int FramesRequired = 2;

    [Inject] private readonly IEffectsService _effectsService = null!;

    /// <summary>
    /// Shared by the bubble and the acid, so no new list is made for each tick.
    /// </summary>
    private readonly List<Collider> _contactResults = [];
    private Node? _roadEffectsParent;
    private WeaponData? _weaponData;
    private BoosterPower _power;
    private Action<Healthable>? _stunAction;
    private Action<Healthable>? _slowAction;
    private InvokeActionByFrame? _acidDamage;

    public required ClipPlayer ActivateAnimation { get; init; }

    /// <summary>Where the acid eats holes.</summary>
    public required IReadOnlyList<Node> AcidSpawners { get; init; }

    public required Collider BubbleAttackCollider { get; init; }

    public required Collider AcidAttackCollider { get; init; }

    /// <summary>The effect must last as long.</summary>
    public required float AcidAttackDuration { get; init; }

    public void Init(
        Node? roadEffectsParent, WeaponData? weaponData, BoosterPower power, IReadOnlyDictionary<int, Action<Healthable>> buffs)
    {
        (_roadEffectsParent, _weaponData, _power) = (roadEffectsParent, weaponData, power);
        // Null when no such buff is attached; Damage then deals its hit without one.
        _stunAction = buffs.GetValueOrDefault(BuffIdentifiers.PlasmaGunStunBuffIdentifier);
        _slowAction = buffs.GetValueOrDefault(BuffIdentifiers.PlasmaGunSlowBuffIdentifier);
        Node.LocalScale = new Vector2(RandomExtensions.GetRandom() ? 1 : -1, 1);
        // A routine left from an earlier use of the pooled effect would otherwise clear
        // _acidDamage in the middle of the new pool.
        StopRoutines();
        StartRoutine(AttackFlow());
    }

    public void Update() => _acidDamage?.Update(World.Clock.Delta);

    public void BubbleDamage() => Damage(_power.Attack, BubbleAttackCollider, _stunAction);

    public void SpawnGroundHole()
    {
        foreach (var spawner in AcidSpawners)
            _effectsService.PlayAt(EffectName.PlasmaAcidExplosionHole, spawner.Position with { Y = 0 }, _roadEffectsParent);
    }

    public void SpawnGroundBubbles() => _effectsService.PlayAt(EffectName.PlasmaAcidGroundBubbles, Node.Position with { Y = 0 }, _roadEffectsParent);

    /// <summary>
    /// Without an effect from the service there is no handler to set up, and the call ends quietly.
    /// </summary>
    public void SpawnFlyingBubbles() => _effectsService.PlayAt(EffectName.PlasmaFlyingBubbles, Node.Position)
        ?.Node.Need<PlasmaBoosterBubblesHandler>().Init(_power.FlyBubble, _roadEffectsParent, _weaponData);

    private IEnumerator<Pause> AttackFlow()
    {
        ActivateAnimation.Play();
        // Acid is rounded up, so a power of 0.3 deals 1 and 2.1 deals 3, while 0 stays 0 and does
        // nothing.
        _acidDamage = new InvokeActionByFrame(() => Damage(MathF.Ceiling(_power.Acid), AcidAttackCollider, _slowAction), FramesRequired);
        yield return Pause.Seconds(AcidAttackDuration);
        // From here on Update has nothing to drive, and the pool stops hurting.
        _acidDamage = null;
    }

    private void Damage(float attackPower, Collider area, Action<Healthable>? buff)
    {
        // Without power the buff is left out too, so an attack of 0 does not stun or slow anyone.
        if (attackPower <= 0)
            return;
        area.Overlap(PlayerLayers.EnemyFilter, _contactResults);
        var hit = new BoosterDamageData(attackPower, BoosterType.PlasmaGunBooster, _weaponData);
        foreach (var collider in _contactResults)
        {
            if (GameplayTools.GetEnemyHealthableByCollider(collider) is not { } enemy)
                continue;
            // The buff comes before the damage, in the same order as in a direct hit of a
            // projectile.
            buff?.Invoke(enemy);
            enemy.TakeDamage(hit);
        }
    }
}
