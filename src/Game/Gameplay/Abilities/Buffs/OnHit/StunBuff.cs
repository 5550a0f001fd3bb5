using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Hits of a saw, boomerang, shocker or plasma gun may stun, and so may those of its booster.</summary>
/// <param name="boosterStunTime">The level of the weapon kind does not lengthen it.</param>
public sealed class StunBuff(StunBuffData data, float boosterStunTime) : WeaponToEnemyBuff
{
    [Inject] private readonly Container _container = null!;

    private StunMechanism _stunMechanism = null!;

    public override void Initialize()
    {
        _stunMechanism = _container.Create<StunMechanism>();
        var id = Weapon.WeaponType == WeaponType.PlasmaGun ? BuffIdentifiers.PlasmaGunStunBuffIdentifier : BuffIdentifiers.StunBuffIdentifier;
        Node.Need<ThrowingBoosterComponent>().AttachBuff(id, enemy => TryStun(enemy, data.BoosterChance, boosterStunTime));
    }

    public override void ApplyBuff(Healthable enemy) => TryStun(enemy, data.AttackChance, data.StunTime);

    private void TryStun(Healthable enemy, float chance, float seconds)
    {
        if (Roll(chance))
            _stunMechanism.ApplyStun(enemy, seconds);
    }
}
