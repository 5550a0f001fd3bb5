namespace Zorvel.Services;

/// <summary>The visible texts of the game in the player's language.</summary>
public interface ILocalization
{
    /// <summary>Empty where the key has no text.</summary>
    string Localize(string lineId);
}
