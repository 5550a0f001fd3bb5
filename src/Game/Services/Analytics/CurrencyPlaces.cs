namespace Zorvel.Services.Analytics;

/// <summary>Where coins come from.</summary>
public static class SoftCurrencyIncomePlaces
{
    public const string LevelReward = "after_level_reward";
    public const string SomeReward = "some_reward";
    public const string SellBlock = "sell_block";
    public const string AdsReward = "ads_reward";
}

/// <summary>What coins are spent on.</summary>
public static class SoftCurrencyOutcomePlaces
{
    public const string AddBlock = "add_block";
    public const string UpgradeBlock = "upgrade_block";
    public const string AddWeapon = "add_weapon";
    public const string UpgradeWeapon = "upgrade_weapon";
    public const string UpgradeEnergy = "upgrade_energy";
}

/// <summary>Where gems come from.</summary>
public static class HardCurrencyIncomePlaces
{
    public const string DailyQuestReward = "daily_quest_reward";
    public const string AfterLevelReward = "after_level";
    public const string MailReward = "mail_reward";
}

/// <summary>What gems are spent on.</summary>
public static class HardCurrencyOutcomePlaces
{
    public const string PortalRoll = "portal_roll";
    public const string BackpackUpgrade = "backpack_upgrade";
    public const string GlobalLevelingUpgrade = "global_levling_upgrade";
}

/// <summary>Where fuel comes from.</summary>
public static class FuelCurrencyIncomePlaces
{
    public const string RegenerationTime = "regeneration_time";
    public const string OfferInApp = "offer_in_app";
    public const string Debug = "debug";
}

/// <summary>What fuel is spent on.</summary>
public static class FuelCurrencyOutcomePlaces
{
    public const string LevelStart = "level_start";
    public const string CheckpointUsage = "checkpoint_usage";
}

/// <summary>Where tickets come from.</summary>
public static class TicketCurrencyIncomePlaces
{
    public const string ForTicketsCurrencyOffer = "for_currency_pack_offer";
    public const string ForTicketsOffer = "for_tickets_offer";
    public const string ForNoAdsTicketsOffer = "for_no_ads_tickets_offer";
}

/// <summary>What tickets are spent on; the placement of the video follows.</summary>
public static class TicketCurrencyOutcomePlaces
{
    public const string ForADSReward = "rv_";
}

/// <summary>Where several currencies come from at once.</summary>
public static class GeneralPlaces
{
    public const string ChestReward = "chest_reward";
}
