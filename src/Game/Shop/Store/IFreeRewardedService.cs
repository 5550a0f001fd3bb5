using Zorvel.Data;

namespace Zorvel.Shop.Store;

/// <summary>Counts how often the player has taken today what the shop gives for a video or for nothing.</summary>
public interface IFreeRewardedService
{
    /// <summary>Raised by <see cref="GetLeftTime"/> alone.</summary>
    event Action? OnNextDayStarted;

    int GetAvailableAdsCount(ShopData data);

    bool HasFreeReward(ShopData data);

    /// <summary>Whether the next take needs no video.</summary>
    bool IsFreeFirstViewed(ShopData data);

    /// <summary>A take for a video.</summary>
    void MarkFreeRewardTaken(ShopData data);

    /// <summary>The take that needs none.</summary>
    void MarkFreeViewed(ShopData data);

    /// <summary>Until the takes return; negative if they return just now.</summary>
    TimeSpan GetLeftTime(ShopData data);
}
