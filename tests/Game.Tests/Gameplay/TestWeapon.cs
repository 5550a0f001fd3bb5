using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Tests.Gameplay;

internal sealed class TestWeapon : BlockWeapon
{
    public override void InitAttack()
    {
    }

    public override void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies)
    {
    }

    public override void DeactivateWeaponAnimation()
    {
    }

    public override void OnGameStarted()
    {
    }

    public override void OnGameFinished()
    {
    }

    public override void StartAttackFlow()
    {
    }

    public override void EndAttackFlow()
    {
    }

    public override void ResetRotation()
    {
    }
}
