using Zorvel.Data;

namespace Zorvel.Meta.Profile;

/// <summary>Opens the panel of the profile's levels.</summary>
public interface IExpPopupController
{
    /// <summary>Ends when the player closes it.</summary>
    /// <param name="currentRewards">Those of a new level; without any the panel lists what the levels pay.</param>
    Task ShowPopup(RewardData? currentRewards);
}
