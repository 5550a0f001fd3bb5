namespace Zorvel.Ui.Rewards;

/// <summary>Counts what the backpack saves out of all coins of a won level.</summary>
public interface IConversionScreen
{
    /// <summary>Ends when the player has taken it and the screen is gone.</summary>
    Task Show(int backpackCoins, long totalCoins);
}
