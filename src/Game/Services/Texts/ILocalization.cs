using Zorvel.Data;

namespace Zorvel.Services;

/// <summary>The visible texts of the game in the player's language.</summary>
public interface ILocalization
{
    /// <summary>Empty where the key has no text. Places such as {0} are left for the caller to fill.</summary>
    string Localize(string lineId);

    /// <summary>The name of a rarity, in the form that fits the kind of equipment.</summary>
    string GetStuffLocalization(PlayerStuffType stuffType, RarityType rarityType);
}
