using Zorvel.Data;
using Zorvel.Framework.Vexo;

namespace Zorvel.Services;

public sealed class LocalizationService : ILocalization
{
    public string Localize(string lineId) => VexoKit.hasLocalizedMessage(lineId) ? VexoKit.getLocalizedString(lineId) : "";

    /// <summary>An unknown rarity counts as common.</summary>
    public string GetStuffLocalization(PlayerStuffType stuffType, RarityType rarityType)
    {
        var common = stuffType switch
        {
            PlayerStuffType.Weapon => 13,
            PlayerStuffType.TopClothes => 24,
            PlayerStuffType.BodyClothes => 46,
            _ => 35,
        };
        var above = rarityType is >= RarityType.Common and <= RarityType.Immortal ? rarityType - RarityType.Common : 0;
        return Localize($"ui/rareitem/{common + above}");
    }
}
