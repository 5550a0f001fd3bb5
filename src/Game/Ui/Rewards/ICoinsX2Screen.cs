namespace Zorvel.Ui.Rewards;

/// <summary>Offers to double the coins of a lost attempt for a video.</summary>
public interface ICoinsX2Screen
{
    /// <summary>Ends when the player has decided and the screen is gone, with the coins that he gets on top.</summary>
    /// <param name="placement">As the ads know it.</param>
    Task<int> Show(string placement);
}
