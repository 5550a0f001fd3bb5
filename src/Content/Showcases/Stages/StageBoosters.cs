using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;

namespace Zorvel.Content.Showcases;

/// <summary>Boosters of one strength and without a price, for whoever starts them on a weapon.</summary>
internal sealed class StageBoosters : IBoosterDamage
{
    public float GetDamage(BoosterType boosterType, WeaponData weaponData) => 50;

    public float GetWeaponDamage(BoosterType boosterType, WeaponData weaponData) => 10;
}
