/*
 * Gives tests a weapon that can be mounted, upgraded and asked for its attack power but never
 * acts. What the base class demands is overridden with empty bodies, so any behaviour seen in a
 * test comes from BlockWeapon and the services around it.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Tests.Gameplay;

/// <summary>A saw that does nothing.</summary>
internal sealed class TestWeapon : BlockWeapon
{
    /// <summary>
    /// Each run of the lambda makes a new node with its own components, so no two weapons share
    /// state.
    /// </summary>
    public static Template Template { get; } = new("Weapon", static () => new Node
    {
        new TestWeapon(), new SortingGroupComponent(), new BlockWeaponBoosterComponent(), new WeaponAnimator(), new Animator(),
    });

    public override WeaponType WeaponType => WeaponType.Saw;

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
