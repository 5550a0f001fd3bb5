using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>The buffs of one mode: each evolution offers two, and the chosen one works for all weapons of the kind until the level is won.</summary>
public interface IBuffService
{
    /// <summary>After a buff was chosen, and after a new weapon got its own.</summary>
    event Action? OnBuffApplied;

    /// <summary>Only the first weapon of a kind that leaves an evolution level brings an offer.</summary>
    bool IsEvoHasBuff(WeaponType weaponType, int weaponLvlIndex);

    /// <summary>Ends when the player has chosen; false if this evolution brings no offer. It is used up before he chooses.</summary>
    /// <param name="weaponLvlIndex">The level before the evolution.</param>
    Task<bool> TryToShowBuffOffer(WeaponType weaponType, int weaponLvlIndex);

    /// <summary>Draws two different cards, or as many as are left.</summary>
    IReadOnlyList<BuffInstance> GiveOutRewardBuffsInstances(WeaponType weaponType);

    /// <summary>Other cards in place of those on offer, as far as there are others.</summary>
    IReadOnlyList<BuffInstance> GiveOutReroll(IReadOnlyList<BuffInstance> previous);

    /// <summary>Saves a chosen buff, then puts it on the weapons of its kind.</summary>
    void AddBuff(BuffInstance buff);

    /// <summary>Puts every owned buff of its kind on a new weapon.</summary>
    void ApplyWeaponBuff(BlockWeapon weapon);

    IReadOnlyList<BuffInstance> GetExistBuffs(WeaponType weaponType);

    /// <summary>Counted from 1; 0 if it is not owned.</summary>
    int GetBuffLevel(WeaponType weaponType, BuffType buffType);

    /// <summary>Whether the kind has a buff that is not owned at any level.</summary>
    bool HasUnusedBuff(WeaponType weaponType);

    /// <summary>The text of its card, with the numbers that count in battle.</summary>
    string GetDescription(BuffInstance buff);

    /// <summary>None if the kind has no such buff.</summary>
    Sprite? GetBuffIcon(WeaponType weaponType, BuffType buffType);

    /// <summary>Forgets all buffs and offers of the mode. Weapons keep what they have until they are taken down.</summary>
    void DeleteSave();
}
