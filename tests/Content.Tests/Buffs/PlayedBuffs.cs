/*
 * Lets a test take a buff from the game's own config tables by weapon and type; Single throws
 * unless exactly one row matches both.
 */
using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Buffs;

namespace Zorvel.Content.Tests.Buffs;

internal static class PlayedBuffs
{
    /// <summary>One of the shipped table.</summary>
    public static BuffInstance Buff(this PlayedGame game, WeaponType weaponType, BuffType buffType, int lvlIndex = 0) =>
        new(game.Get<ConfigAssets>().Buffs.Buffs.Single(buff => buff.WeaponType == weaponType && buff.BuffType == buffType), lvlIndex);
}
