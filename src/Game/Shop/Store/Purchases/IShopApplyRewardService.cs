using Zorvel.Data;

namespace Zorvel.Shop.Store;

/// <summary>Gives a product of the shop that needs no payment.</summary>
public interface IShopApplyRewardService
{
    /// <summary>Ends when the player has seen it.</summary>
    Task ApplyReward(ShopData data);
}
