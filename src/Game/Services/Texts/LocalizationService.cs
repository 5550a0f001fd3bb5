using Zorvel.Data;
using Zorvel.Framework.Vexo;

namespace Zorvel.Services;

public sealed class LocalizationService : ILocalization
{
    private static readonly string[] WeaponRarities =
    [
        Localization.WeaponRarity.COMMON, Localization.WeaponRarity.GREAT, Localization.WeaponRarity.EXCELLENT,
        Localization.WeaponRarity.RARE, Localization.WeaponRarity.UNIQUE, Localization.WeaponRarity.EPIC,
        Localization.WeaponRarity.LEGENDARY, Localization.WeaponRarity.ETERNAL, Localization.WeaponRarity.SUPREME,
        Localization.WeaponRarity.MYTHIC, Localization.WeaponRarity.IMMORTAL,
    ];

    private static readonly string[] CapRarities =
    [
        Localization.CapRarity.COMMON, Localization.CapRarity.GREAT, Localization.CapRarity.EXCELLENT,
        Localization.CapRarity.RARE, Localization.CapRarity.UNIQUE, Localization.CapRarity.EPIC,
        Localization.CapRarity.LEGENDARY, Localization.CapRarity.ETERNAL, Localization.CapRarity.SUPREME,
        Localization.CapRarity.MYTHIC, Localization.CapRarity.IMMORTAL,
    ];

    private static readonly string[] BoosterRarities =
    [
        Localization.BoosterRarity.COMMON, Localization.BoosterRarity.GREAT, Localization.BoosterRarity.EXCELLENT,
        Localization.BoosterRarity.RARE, Localization.BoosterRarity.UNIQUE, Localization.BoosterRarity.EPIC,
        Localization.BoosterRarity.LEGENDARY, Localization.BoosterRarity.ETERNAL, Localization.BoosterRarity.SUPREME,
        Localization.BoosterRarity.MYTHIC, Localization.BoosterRarity.IMMORTAL,
    ];

    private static readonly string[] ArmorRarities =
    [
        Localization.ArmorRarity.COMMON, Localization.ArmorRarity.GREAT, Localization.ArmorRarity.EXCELLENT,
        Localization.ArmorRarity.RARE, Localization.ArmorRarity.UNIQUE, Localization.ArmorRarity.EPIC,
        Localization.ArmorRarity.LEGENDARY, Localization.ArmorRarity.ETERNAL, Localization.ArmorRarity.SUPREME,
        Localization.ArmorRarity.MYTHIC, Localization.ArmorRarity.IMMORTAL,
    ];

    public string Localize(string lineId) => VexoKit.hasLocalizedMessage(lineId) ? VexoKit.getLocalizedString(lineId) : "";

    public string GetCapLocalization(RarityType rarityType) => Localize(CapRarities, rarityType);

    public string GetArmorLocalization(RarityType rarityType) => Localize(ArmorRarities, rarityType);

    public string GetWeaponLocalization(RarityType rarityType) => Localize(WeaponRarities, rarityType);

    public string GetBoosterLocalization(RarityType rarityType) => Localize(BoosterRarities, rarityType);

    public string GetStuffLocalization(PlayerStuffType stuffType, RarityType rarityType) => stuffType switch
    {
        PlayerStuffType.Weapon => GetWeaponLocalization(rarityType),
        PlayerStuffType.TopClothes => GetCapLocalization(rarityType),
        PlayerStuffType.BodyClothes => GetArmorLocalization(rarityType),
        _ => GetBoosterLocalization(rarityType),
    };

    /// <summary>An unknown rarity counts as common.</summary>
    private string Localize(string[] rarities, RarityType rarityType) =>
        Localize(rarities[rarityType is >= RarityType.Common and <= RarityType.Immortal ? rarityType - RarityType.Common : 0]);
}
