/*
 * Holds one target and asks for another only when it has none, so the laser does not jump between
 * enemies. A booster suspends this search.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Keeps a laser to its enemy until he dies or the beam ends.</summary>
public sealed class LaserTargetObserver(LaserWeaponTargetsController weaponTargetsController)
{
    private bool _boosterEnable;

    public Healthable? Healthable { get; private set; }

    public void Update(IReadOnlyList<Healthable> allEnemies)
    {
        if (_boosterEnable)
            return;
        // A death only clears the target; the next call looks for a new one.
        if (Healthable == null)
            Apply(TargetResolver.ResolveTarget(false, allEnemies), allEnemies);
        else if (!Healthable.IsLiving())
            Healthable = null;
    }

    public void SetBooster(bool state)
    {
        _boosterEnable = state;
        Apply(state ? TargetType.Booster : TargetType.None, []);
    }

    public void ResetTarget() => Apply(TargetType.None, []);

    private void Apply(TargetType targetType, IReadOnlyList<Healthable> allEnemies)
    {
        weaponTargetsController.ApplyTarget(targetType, allEnemies);
        // Stays null if no target was found, which makes the next Update search again.
        Healthable = weaponTargetsController.Target;
    }
}
