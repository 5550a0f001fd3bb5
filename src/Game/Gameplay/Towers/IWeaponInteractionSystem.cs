using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Towers;

/// <summary>Improves the weapons on the tower.</summary>
public interface IWeaponInteractionSystem
{
    /// <summary>One stage further; true if that was an evolution and the weapon is a new one.</summary>
    bool UpgradeWeapon(Block block);

    bool CanUpgradeWeapon(WeaponData? weaponData);

    /// <summary>Lets all weapons of a kind take over a changed strength.</summary>
    void RefreshWeaponBaseAttackValue(WeaponType weaponType);
}
