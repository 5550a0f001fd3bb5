using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Gives the weapons of the tower the buffs that the player owns.</summary>
public interface IBuffService
{
    /// <summary>Puts every owned buff of its kind on a new weapon.</summary>
    void ApplyWeaponBuff(BlockWeapon weapon);

    /// <summary>Puts an owned buff on its weapons again, with its present strength.</summary>
    void RefreshBuff(WeaponType weaponType, BuffType buffType);
}
