/*
 * Sorts shop products by what they sell; ShopData.IsReward names RewardGems and RewardFuel singly,
 * so another ad-paid kind must be added there too.
 */
namespace Zorvel.Data;

/// <summary>What a shop product sells; there is no 2.</summary>
public enum ShopType
{
    None = 0,
    GemsCurrency = 1,
    BossKeyCurrency = 3,
    NoAdsPremiumOffer = 4,
    NoAdsBaseOffer = 5,
    NoAdsDeltaOffer = 6,
    StarterPackOffer = 7,
    GameBoostOffer = 8,
    DailyOffer = 9,
    EvoPackOffer = 10,
    FuelCurrency = 11,
    FuelPack = 12,
    FuelOffer = 13,
    AdsTicketCurrency = 14,
    NoAdsTicketsOffer = 15,
    TicketsOffer = 16,
    RewardGems = 17,
    RewardFuel = 18,
}
