using Zorvel.Data;

namespace Zorvel.Shop.Portals;

/// <summary>What it takes to open a portal: its price, or one of the day's videos.</summary>
public interface IPortalService
{
    /// <summary>Takes the price and names what it has paid for; nothing if the portal cannot be bought.</summary>
    LootBoxShopData? PurchaseLootBox(PortalType type, LootBoxSizeType size);

    bool CanPurchaseLootBox(PortalType type, LootBoxSizeType size);

    /// <summary>The large sizes open for good once the player has held many gems.</summary>
    bool IsUnlocked(LootBoxSizeType size);

    LootBoxShopData? GetTargetLootBoxData(PortalType type, LootBoxSizeType size);

    int GetAvailableForAdsCount(PortalType type, LootBoxSizeType size);

    bool HasFreeRollReward(PortalType type, LootBoxSizeType size);

    void MarkFreeRollRewardTaken(PortalType type, LootBoxSizeType size);

    /// <summary>For the lesson: the player can pay for one roll afterwards.</summary>
    void AddGemsForRollIfNeed();
}
