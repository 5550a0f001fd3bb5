/*
 * Throws all shells within one call, each with the full attack power.
 */
namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Shells all at once, spread evenly over a fan.</summary>
public sealed class MultiplePlasmaGunBoosterMechanism(BoosterMechanismData data, int boostersCount) : IBoosterMechanism
{
    private const float Fan = 60;

    public void Play(BoosterPower power)
    {
        for (var index = 0; index < boostersCount; index++)
        {
            // A single shell flies straight, which avoids dividing by zero; three fly at -30, 0
            // and 30 degrees.
            var angle = boostersCount == 1 ? 0 : Fan * index / (boostersCount - 1) - Fan / 2;
            data.Throw<PlasmaGunBoosterProjectile>(power.Attack, angle).InitPlasmaBooster(power);
        }
    }
}
