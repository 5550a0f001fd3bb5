using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Towers;

/// <summary>Arms the blocks of the tower and improves their weapons.</summary>
public interface IWeaponInteractionSystem
{
    /// <summary>One stage further; true if that was an evolution and the weapon is a new one.</summary>
    bool UpgradeWeapon(Block block);

    bool CanUpgradeWeapon(WeaponData? weaponData);

    /// <summary>Mounts a weapon that was made for a block.</summary>
    void AttachWeaponToTower(BlockWeapon weapon, BlockData blockData);

    /// <summary>Lets all weapons of a kind take over a changed strength.</summary>
    void RefreshWeaponBaseAttackValue(WeaponType weaponType);
}
