using Zorvel.Data;

namespace Zorvel.Ui.Rewards;

/// <summary>Shows rewards that the player has got already.</summary>
public interface IRewardsScreen
{
    /// <summary>Ends when they are taken and the screen is gone. It waits for those shown before, and goes on while the game is paused.</summary>
    /// <param name="chestType">The chest that opens; none for things that were bought.</param>
    Task Show(RewardData rewards, ChestType? chestType);
}
