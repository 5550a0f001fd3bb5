using Zorvel.Data;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>The frost may lock an enemy in ice. When the buff goes, its ice melts.</summary>
public sealed class CryoFlameTotalFreezeBuff(CryoFlameTotalFreezeData data) : WeaponToEnemyBuff
{
    private readonly List<CryoFlameTotalFreezeComponent> _freezeComponents = [];

    [Inject]
    private readonly Container _container = null!;

    public override void ApplyBuff(Healthable enemy)
    {
        if (!CryoFlameTotalFreezeComponent.CanFreeze(enemy) || !Roll(data.Chance))
            return;
        _freezeComponents.RemoveAll(static freeze => freeze.IsGone);
        _freezeComponents.Add(CryoFlameTotalFreezeComponent.Freeze(enemy, data.Length, _container));
    }

    protected override void OnDestroy() => _freezeComponents.ForEach(static freeze => freeze.Destroy());
}
