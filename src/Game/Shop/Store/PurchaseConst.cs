/*
 * Placement strings that travel with a purchase and reach analytics once it is paid, so changing a
 * value changes what is reported.
 */
namespace Zorvel.Shop.Store;

/// <summary>Where in the game a purchase was started, as analytics names it.</summary>
public static class PurchaseConst
{
    public const string STARTER_PACK_POPUP = "starter_pack_popup";
    public const string EVOLUTION_PACK_POPUP = "evolution_pack_popup";
    public const string GAME_BOOST_POPUP = "game_boost_popup";
    public const string DAILY_OFFER = "daily_offer";
    /// <summary>
    /// Steers the game too: Purchase.Page compares with it, and other placements get PageId.None.
    /// </summary>
    public const string SHOP_WINDOW = "shop_window";
    public const string WEAPON_LEVELING_WINDOW = "weapon_leveling_window";
    public const string NO_ADS_TICKETS_OFFER_POPUP = "no_ads_tickets_offer_popup";
    public const string TICKETS_OFFER_POPUP = "tickets_offer_popup";
    public const string FUEL_OFFERS_KIT = "fuel_offers_kit";
}
