/*
 * Rolls for a freeze on each hit and keeps a list of the ice it has made, so that all of it can be
 * destroyed together with the buff.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>The frost may lock an enemy in ice. When the buff goes, its ice melts.</summary>
public sealed class CryoFlameTotalFreezeBuff(CryoFlameTotalFreezeData data) : WeaponToEnemyBuff
{
    private readonly List<CryoFlameTotalFreezeComponent> _freezeComponents = [];

    [Inject] private readonly Container _container = null!;

    public override void ApplyBuff(Healthable enemy)
    {
        // The roll comes last, so only enemies that can be frozen get one.
        if (enemy is not SimpleEnemy victim || !CryoFlameTotalFreezeComponent.CanFreeze(victim) || !Roll(data.Chance))
            return;
        // Dropping ice that is gone keeps the list from growing through a long battle.
        _freezeComponents.RemoveAll(static freeze => freeze.IsGone);
        _freezeComponents.Add(CryoFlameTotalFreezeComponent.Freeze(victim, data.Length, _container));
    }

    protected override void OnDestroy() => _freezeComponents.ForEach(static freeze => freeze.Destroy());
}
