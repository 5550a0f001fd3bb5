/*
 * Puts a weapon's picture into the scene as a BlockWeapon that does nothing. Make builds the
 * figure and adds the weapon to it, and the overrides are empty, so code that drives weapons can
 * call them without starting an attack.
 */
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Showcases;

/// <summary>A weapon that is only seen.</summary>
public sealed class ShownWeapon : BlockWeapon
{
    public static BlockWeapon Make(World world, string drawing)
    {
        var weapon = new ShownWeapon { WeaponType = WeaponType.None };
        // The figure is built around its "mount" point, so placing the node places the mount.
        var figure = Figure.Build(world.Drawings[drawing], "mount");
        figure.Add(weapon);
        // Wraps the sorting group that the figure already has, so it must come after the figure is
        // built.
        figure.Add(new SortingGroupComponent { SortingGroup = figure.Get<SortingGroup>() });
        world.Scenes.Put(figure);
        return weapon;
    }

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
