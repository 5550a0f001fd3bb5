using Zorvel.Data;

namespace Zorvel.Services.Rewards;

/// <summary>Gives the player what he has won or bought.</summary>
public interface IGlobalRewardsService
{
    /// <param name="place">Where the currencies come from, as analytics names it.</param>
    /// <param name="expPlaceType">Where experience comes from.</param>
    void ApplyReward(RewardData rewardData, string? place = null, PlaceType? expPlaceType = null);
}
