/*
 * Turns a kind of equipment into its localized name, through one localization key for each kind
 * listed in the switch.
 */
using Zorvel.Data;
using Zorvel.Services;

namespace Zorvel.Ui.Rewards;

/// <summary>What the kinds of equipment are called.</summary>
internal static class SlotNames
{
    /// <summary>
    /// A kind without a case throws, so a new PlayerStuffType needs its key here.
    /// </summary>
    public static string NameOf(this ILocalization localization, PlayerStuffType kind) => localization.Localize(kind switch
    {
        PlayerStuffType.Weapon => Localization.Inventory.WEAPON,
        PlayerStuffType.Booster => Localization.Inventory.GRENADE,
        PlayerStuffType.TopClothes => Localization.Inventory.HELMET,
        PlayerStuffType.BodyClothes => Localization.Inventory.ARMOR,
        _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, null),
    });
}
