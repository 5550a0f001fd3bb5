using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Tests.Gameplay;

internal sealed class TestWeapon(WeaponType weaponType) : BlockWeapon
{
    public override WeaponType WeaponType => weaponType;

    public override void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies)
    {
    }

    public override void StartAttackFlow()
    {
    }

    public override void EndAttackFlow()
    {
    }

    public override void ForceDeactivate()
    {
    }

    public override void ResetRotation()
    {
    }

    protected override void OnBoosterComponentStarted()
    {
    }

    protected override void OnBoosterComponentFinished()
    {
    }
}
