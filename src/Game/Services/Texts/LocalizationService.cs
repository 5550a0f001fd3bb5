using System.Globalization;
using Zorvel.Data;
using Zorvel.Framework.Vexo;

namespace Zorvel.Services;

/// <summary>The visible texts of the game in the player's language.</summary>
public interface ILocalization
{
    /// <summary>Empty where the key has no text.</summary>
    string Localize(string lineId);

    /// <summary>The text with the values in its places, the first in {0}.</summary>
    string Localize(string lineId, params object[] values) => string.Format(CultureInfo.InvariantCulture, Localize(lineId), values);

    /// <summary>The name of a rarity, in the form that fits the kind of equipment.</summary>
    string GetStuffLocalization(PlayerStuffType stuffType, RarityType rarityType);
}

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

/// <summary>Writes times in the player's language.</summary>
public static class LocalizationUtility
{
    /// <summary>The two largest units, such as "01d 03h"; below an hour the minutes, and the seconds if asked for.</summary>
    public static string GetNormalizedTimer(TimeSpan time, ILocalization localization, bool needSeconds)
    {
        if (time.Days > 0)
            return $"{Part(time.Days, Localization.Time.DAYS)} {Part(time.Hours, Localization.Time.HOURS)}";
        var minutes = Part(time.Minutes, Localization.Time.MINUTES);
        if (time.Hours > 0)
            return $"{Part(time.Hours, Localization.Time.HOURS)} {minutes}";
        return needSeconds ? $"{minutes} {Part(time.Seconds, Localization.Time.SECONDS)}" : minutes;

        string Part(int number, string unit) => $"{number:00}{localization.Localize(unit)}";
    }
}
