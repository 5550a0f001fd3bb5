/*
 * Holds the key strings that callers hand to ILocalization.Localize. LocalizationService looks
 * them up in the publisher's kit and gives back an empty string for a key without text, so a
 * mistyped key shows as a blank and not as an exception. The nested classes group the keys by use,
 * but the offer, menu and text numbers are spread over several groups, so search the whole class
 * before giving a number to a new text. As constants, the values are compiled into the code that
 * uses them, so other assemblies need a rebuild after a change.
 */
namespace Zorvel.Services;

/// <summary>The keys of the visible texts, by the place where they are read.</summary>
public static class Localization
{
    public static class App
    {
        public const string OK = "ui/app/ok";
        public const string UPDATE_BUTTON = "ui/app/update";
        public const string TITLE = "ui/app/01";
        public const string INFO = "ui/app/02";
        /// <summary>
        /// UPDATE_1 and UPDATE_2 have the numbers 03 and 04, because TITLE and INFO take 01 and 02;
        /// the suffix of the name is not the number of the key.
        /// </summary>
        public const string UPDATE_1 = "ui/app/03";
        public const string UPDATE_2 = "ui/app/04";
    }

    /// <summary>
    /// LocalizationUtility.GetNormalizedTimer puts these units straight after a two-digit number,
    /// with no space between. A time of 1 day, 3 hours and 20 minutes reads only DAYS and HOURS and
    /// gives 01 with the first and 03 with the second.
    /// </summary>
    public static class Time
    {
        public const string DAYS = "ui/timer/days";
        public const string HOURS = "ui/timer/hours";
        public const string MINUTES = "ui/timer/minutes";
        /// <summary>
        /// Read only below one hour and when the caller asks for seconds: 75 seconds then give 01
        /// with MINUTES and 15 with this unit.
        /// </summary>
        public const string SECONDS = "ui/timer/seconds";
    }

    public static class DailyOffer
    {
        public const string OFFER = "ui/dailyOffer/02";
        /// <summary>
        /// Shares the evolutionPack path with EvoOffer, which holds 01 and 03, so a change to that
        /// path must reach both groups.
        /// </summary>
        public const string EVOLUTION = "ui/evolutionPack/02";
    }

    public static class GameBoost
    {
        public const string TITLE = "ui/gameBoost/title";
        /// <summary>
        /// The one key of this group outside ui/gameBoost. It takes number 12 of the offer run,
        /// which NoAdsOffer therefore leaves out.
        /// </summary>
        public const string DESCRIPTION = "ui/offer/12";
        /// <summary>
        /// Time.DAYS and NoAdsOffer.DAYS are other keys with texts of their own, so changing this
        /// text leaves those two as they are.
        /// </summary>
        public const string DAYS = "ui/gameBoost/01";
        public const string SPEED = "ui/gameBoost/02";
        public const string UNLOCK = "ui/gameBoost/03";
        public const string COMPLETE = "ui/gameBoost/04";
        public const string COLLECT = "ui/gameBoost/05";
        public const string VALID = "ui/gameBoost/06";
    }

    /// <summary>
    /// Takes 16 to 19, 21, 22 and 25 of the offer run. The gaps are not free: 20 is
    /// Shop.BEST_CHOICE, and 23 and 24 are NoAdsOffer.NO_ADS_2 and NO_ADS_3.
    /// </summary>
    public static class Tickets
    {
        public const string HEADER = "ui/offer/16";
        public const string REMOVE_ADS_DESCRIPTION = "ui/offer/17";
        public const string TICKETS_REWARD_DESCRIPTION = "ui/offer/18";
        public const string TICKET = "ui/offer/19";
        public const string ADS_POPUP_DESCRIPTION = "ui/offer/21";
        public const string TICKETS_POPUP_DESCRIPTION = "ui/offer/22";
        public const string TICKETS_OFFER_HEADER = "ui/offer/25";
    }

    public static class RateUs
    {
        /// <summary>
        /// This is number 02 and HAVING_FUN is 01, so match a name to its text by the key and not
        /// by its position here.
        /// </summary>
        public const string RATE_US = "ui/rateUs/02";
        public const string HAVING_FUN = "ui/rateUs/01";
    }

    public static class CoinsX2
    {
        public const string COLLECTED = "ui/coins/01";
        public const string COLLECT_X2 = "ui/coins/02";
    }

    /// <summary>
    /// Takes 01 to 16, 18, 20 and 22 of the menu run. Settings.ID_COPIED has 17 and
    /// Inventory.HEALTH_SHORT has 21, so a change to the ui/menu path must reach those two groups
    /// as well.
    /// </summary>
    public static class Menu
    {
        public const string COLLECT = "ui/menu/01";
        public const string SUMMON = "ui/menu/02";
        public const string SUMMON_EQUIPMENT = "ui/menu/03";
        public const string LEVEL = "ui/menu/04";
        public const string ROLL = "ui/menu/05";
        public const string GEM_STORE = "ui/menu/06";
        public const string KEY_STORE = "ui/menu/07";
        public const string HERO = "ui/menu/08";
        public const string SHOP = "ui/menu/09";
        public const string BATTLE = "ui/menu/10";
        public const string WEAPON = "ui/menu/11";
        public const string BOSS = "ui/menu/12";
        /// <summary>
        /// A key apart from BOSS, with number 20 although it stands between 12 and 13.
        /// </summary>
        public const string BOSS_1 = "ui/menu/20";
        public const string SPECIAL_OFFER = "ui/menu/13";
        public const string SUMMON_SKILLS = "ui/menu/14";
        public const string MAX = "ui/menu/15";
        public const string DAILY = "ui/daily/09";
        public const string PORTAL = "ui/menu/16";
        /// <summary>
        /// Number 28 of the text run, whose other numbers are in MainUI, up to 26, and in
        /// Inventory.CLASS.
        /// </summary>
        public const string EXIT = "ui/text/28";
        public const string LEVEL_SHORT = "ui/menu/18";
        public const string MODES = "ui/menu/22";
    }

    public static class NoAdsOffer
    {
        public const string NO_ADS = "ui/offer/01";
        public const string DAYS = "ui/offer/02";
        public const string REMOVE_FORCED_ADS = "ui/offer/03";
        public const string DOUBLE_COINS = "ui/offer/04";
        public const string REWARDED_ENERGY = "ui/offer/05";
        public const string REWARDED_CRYSTALS = "ui/offer/06";
        public const string REWARDED_EQUIPMENT = "ui/offer/07";
        public const string REWARDED_ABILITY_REROLL = "ui/offer/08";
        public const string COINS = "ui/offer/09";
        public const string PREMIUM = "ui/offer/10";
        public const string DESCRIPTION = "ui/offer/11";
        public const string DAILY_OFFER = "ui/offer/15";
        public const string VALID = "ui/offer/13";
        /// <summary>
        /// NO_ADS, NO_ADS_2 and NO_ADS_3 map to 01, 23 and 24, so one key cannot be worked out from
        /// another by counting up.
        /// </summary>
        public const string NO_ADS_2 = "ui/offer/23";
        public const string NO_ADS_3 = "ui/offer/24";
    }

    public static class StarterPack
    {
        public const string AVAILABLE = "ui/starter/01";
        public const string STARTER_PACK = "ui/starter/02";
        public const string VALUE = "ui/starter/03";
    }

    public static class Rarity
    {
        /// <summary>
        /// The only rareitem key held as a constant. LocalizationService.GetStuffLocalization
        /// builds the rest from a base number plus the steps above Common: 13 for Weapon, 24 for
        /// TopClothes, 46 for BodyClothes and 35 for any other kind. A weapon two steps above
        /// Common thus reads ui/rareitem/15, a use that a search for the full key does not find.
        /// </summary>
        public const string CHANCES = "ui/rareitem/01";
    }

    /// <summary>
    /// The path is written with a capital I, unlike those of the other groups. Localize passes a
    /// key on as it stands, so a new key here should keep that spelling.
    /// </summary>
    public static class Inventory
    {
        public const string INVENTORY = "ui/Inventory/01";
        public const string EQUIP_BEST = "ui/Inventory/02";
        public const string SELL_DUPLICATES = "ui/Inventory/03";
        public const string DESIGNS = "ui/Inventory/04";
        public const string YOU_RECEIVED = "ui/Inventory/05";
        public const string CLAIM = "ui/Inventory/06";
        public const string UPGRADE_THE_SLOT = "ui/Inventory/07";
        public const string MAX_LEVEL = "ui/Inventory/08";
        public const string LEVEL_UP = "ui/Inventory/09";
        public const string EQUIP = "ui/Inventory/10";
        public const string NEW = "ui/Inventory/11";
        public const string CURRENT_EQUIPMENT = "ui/Inventory/12";
        public const string HEALTH = "ui/Inventory/13";
        public const string QUALITY = "ui/Inventory/14";
        public const string WEAPON = "ui/Inventory/15";
        /// <summary>
        /// Number 10 of the text run, which is why MainUI goes from 09 to 11.
        /// </summary>
        public const string CLASS = "ui/text/10";
        public const string ARMOR = "ui/Inventory/16";
        public const string GRENADE = "ui/Inventory/17";
        public const string HELMET = "ui/Inventory/18";
        public const string NOTHING_SPARE = "ui/Inventory/19";
        public const string SLOT_HINT = "ui/Inventory/20";
        public const string TO_THE_MAX = "ui/Inventory/21";
        /// <summary>
        /// Belongs to the menu run, not to ui/Inventory. HEALTH above and MainUI.HP are separate
        /// keys, so the three can be worded differently.
        /// </summary>
        public const string HEALTH_SHORT = "ui/menu/21";
    }

    public static class Shop
    {
        public const string FREE = "ui/shop/01";
        public const string PROFIT = "ui/shop/02";
        public const string FIRST_PURCHASE = "ui/shop/03";
        public const string BENEFIT = "ui/shop/04";
        public const string TODAY = "ui/shop/05";
        public const string TICKETS_STORE = "ui/shop/06";
        /// <summary>
        /// The ui/shop path mixes numbers with words; Reward takes four more words from it: gems,
        /// keys, fuel and tickets.
        /// </summary>
        public const string SURPLUS_SOLD = "ui/shop/surplus";
        public const string SOLD_OUT = "ui/shop/sold-out";
        /// <summary>
        /// Number 20 of the offer run, between Tickets.TICKET and Tickets.ADS_POPUP_DESCRIPTION.
        /// </summary>
        public const string BEST_CHOICE = "ui/offer/20";
    }

    /// <summary>
    /// Takes most of the text run, from 01 to 26. Number 10 is Inventory.CLASS and 28 is Menu.EXIT,
    /// so check those groups too before adding a number.
    /// </summary>
    public static class MainUI
    {
        public const string START = "ui/text/01";
        public const string ENERGY = "ui/text/02";
        public const string DIFFICULTY = "ui/text/03";
        public const string NO_THANKS = "ui/text/04";
        public const string COMING_SOON = "ui/text/05";
        public const string ATK = "ui/text/06";
        public const string UPGRADE = "ui/text/07";
        public const string REWARD = "ui/text/08";
        public const string PLAY = "ui/text/09";
        public const string ACTIVE = "ui/text/11";
        public const string HP = "ui/text/12";
        public const string DAMAGE = "ui/text/13";
        public const string REROLL = "ui/text/14";
        public const string MAIl = "ui/text/15";
        public const string TAP_TO_CONTINUE = "ui/text/17";
        public const string AND_MORE_ITEMS = "ui/text/18";
        public const string NO_INTERNET = "ui/text/19";
        public const string FAILED_TO_LOAD = "ui/text/20";
        public const string NOT_RESOURCES = "ui/text/21";
        public const string CONFIRM = "ui/text/22";
        public const string SKIP_STORY = "ui/text/skipStory";
        public const string AVAILABLE = "ui/text/23";
        /// <summary>
        /// A key of its own beside DAMAGE, 24 against 13, so the two can be translated to different
        /// lengths.
        /// </summary>
        public const string DMG = "ui/text/24";
        public const string STAGE = "ui/text/25";
        public const string GO_TO_STAGE = "ui/text/26";
    }

    public static class Level
    {
        /// <summary>
        /// Not the key of Menu.LEVEL, ui/menu/04, or of Menu.LEVEL_SHORT, ui/menu/18.
        /// </summary>
        public const string NUMBER = "ui/level/number";
    }

    public static class Mail
    {
        public const string GIFT = "ui/mail/01";
        public const string NEW_WEAPON_MIGRATION = "ui/mail/02";
        public const string PROFILE_MIGRATION = "ui/mail/03";
    }

    public static class Map
    {
        public const string UNIVERSE = "ui/map/01";
    }

    public static class Settings
    {
        /// <summary>
        /// Number 17 of the menu run, which Menu skips between PORTAL and LEVEL_SHORT.
        /// </summary>
        public const string ID_COPIED = "ui/menu/17";
        public const string SETTINGS = "ui/setting/01";
        public const string SOUND = "ui/setting/02";
        public const string MUSIC = "ui/setting/03";
        public const string SUPPORT = "ui/setting/04";
        public const string PRIVACY_POLICY = "ui/setting/05";
        public const string VERSION = "ui/setting/06";
        public const string PROFILE = "ui/setting/07";
        public const string CHANGE_NAME = "ui/setting/08";
        public const string CHANGE_YOUR_AVATAR = "ui/setting/09";
        public const string FIRST_CHANGE_NAME = "ui/setting/10";
        public const string PAUSE = "ui/setting/11";
        public const string CONTINUE = "ui/setting/12";
        public const string LEAVE = "ui/setting/13";
        public const string NO_MESSAGES = "ui/setting/14";
        public const string MIN_SYMBOLS_WARNING = "ui/setting/15";
        public const string SYMBOL_NOT_SUPPORTED_WARNING = "ui/setting/16";
        public const string MORE_AVATARS = "ui/setting/moreAvatars";
        public const string LEVEL_REWARDS = "ui/setting/levelRewards";
        public const string NEW_LEVEL = "ui/setting/newLevel";
    }

    /// <summary>
    /// The first eight weapons have 01 to 08 and their abilities 09 to 16 in the same order, so an
    /// ability is its weapon plus eight: ROCKET is 04 and ROCKET_ABILITY 12.
    /// </summary>
    public static class Arms
    {
        public const string SAW = "ui/arms/01";
        public const string FLAMETHROWER = "ui/arms/02";
        public const string MACHINE_GUN = "ui/arms/03";
        public const string ROCKET = "ui/arms/04";
        public const string LASER = "ui/arms/05";
        public const string BOOMERANG = "ui/arms/06";
        public const string SHOCKER = "ui/arms/07";
        public const string CRYO_GUN = "ui/arms/08";
        /// <summary>
        /// Breaks the step of eight: the weapon is 17 and its ability 18, because 09 to 16 were
        /// taken. Code that adds eight to a weapon's number would miss this pair.
        /// </summary>
        public const string PLASMA = "ui/arms/17";
        public const string PLASMA_ABILITY = "ui/arms/18";
        public const string SAW_ABILITY = "ui/arms/09";
        public const string FLAMETHROWER_ABILITY = "ui/arms/10";
        public const string MACHINE_GUN_ABILITY = "ui/arms/11";
        public const string ROCKET_ABILITY = "ui/arms/12";
        public const string LASER_ABILITY = "ui/arms/13";
        public const string BOOMERANG_ABILITY = "ui/arms/14";
        public const string SHOCKER_ABILITY = "ui/arms/15";
        public const string CRYO_GUN_ABILITY = "ui/arms/16";
    }

    /// <summary>
    /// Repeats the nine weapon names of Arms for other texts: Arms.SAW is ui/arms/01, while SAW
    /// here is ui/about/saw. Both are plain strings, so the compiler does not notice a mix-up. A
    /// weapon added in the same pattern needs a name and an ability in Arms and an entry here.
    /// </summary>
    public static class WeaponDescription
    {
        public const string SAW = "ui/about/saw";
        public const string FLAMETHROWER = "ui/about/flamethrower";
        public const string MACHINE_GUN = "ui/about/machineGun";
        public const string SHOCKER = "ui/about/shocker";
        public const string CRYO_GUN = "ui/about/cryoGun";
        public const string ROCKET = "ui/about/rocket";
        public const string BOOMERANG = "ui/about/boomerang";
        public const string LASER = "ui/about/laser";
        public const string PLASMA = "ui/about/plasma";
    }

    public static class Weapon
    {
        public const string ATTACK = "ui/weapon/03";
        /// <summary>
        /// UNLOCK_AT is 04 and UNLOCK_AT_LEVEL is 08; they are two texts, not two names for one.
        /// </summary>
        public const string UNLOCK_AT = "ui/weapon/04";
        public const string WEAPONS = "ui/weapon/05";
        public const string LEVEL_UP_YOUR_WEAPON = "ui/weapon/06";
        public const string YOU_ACHIEVED = "ui/weapon/07";
        public const string UNLOCK_AT_LEVEL = "ui/weapon/08";
    }

    public static class Ability
    {
        public const string EVOLUTION = "ui/ability/01";
        public const string APPLIES_TO_ALL_WEAPON = "ui/ability/02";
    }

    public static class Backpack
    {
        public const string BACKPACK = "ui/feature/backpack/01";
        public const string BACKPACK_SLOT = "ui/feature/backpack/02";
        public const string CAPACITY = "ui/feature/backpack/03";
        public const string TRUSTY_BACKPACK = "ui/feature/backpack/04";
        public const string BACKPACK_DESCRIPTION = "ui/feature/backpack/05";
        public const string GOLD_SAVED_IN_BACKPACK = "ui/feature/backpack/06";
        /// <summary>
        /// Inventory.CLAIM is a separate key, so a new wording for one button does not reach the
        /// other.
        /// </summary>
        public const string CLAIM = "ui/feature/backpack/07";
        public const string WHAT_IS_KEPT = "ui/feature/backpack/08";
    }

    /// <summary>
    /// Draws on two paths: the first four keys are words under ui/shop, the others are under
    /// ui/reward. A prefix put in front of a reward's name would therefore not give the right key
    /// for all of them.
    /// </summary>
    public static class Reward
    {
        public const string GEMS = "ui/shop/gems";
        public const string KEYS = "ui/shop/keys";
        public const string FUEL = "ui/shop/fuel";
        public const string TICKETS = "ui/shop/tickets";
        public const string DUST = "ui/reward/dust";
        public const string GEARS = "ui/reward/gears";
        public const string EVOLUTION = "ui/reward/evolution";
        public const string EXPERIENCE = "ui/reward/experience";
        public const string DETAILS = "ui/reward/details";
        public const string AVATAR = "ui/reward/avatar";
        public const string WEAPON_KIT = "ui/reward/weaponKit";
    }

    /// <summary>
    /// Number 02 of this path is DailyOffer.EVOLUTION.
    /// </summary>
    public static class EvoOffer
    {
        public const string DESCRIPTION = "ui/evolutionPack/03";
        public const string HEADER = "ui/evolutionPack/01";
    }

    /// <summary>
    /// The names speak of energy while the path says fuel. Reward.FUEL, ui/shop/fuel, and
    /// MainUI.ENERGY, ui/text/02, are keys apart from these.
    /// </summary>
    public static class Fuel
    {
        public const string ENERGY_READY_IN = "ui/fuel/01";
        public const string ENERGY_STORE = "ui/fuel/02";
        public const string ENERGY_PACK = "ui/fuel/03";
        public const string GET_MORE_ENERGY = "ui/fuel/04";
    }

    /// <summary>
    /// The key numbers do not give an order for the lines: WELCOME3 is 20 but stands after WELCOME2
    /// with 02, and EVO_WEAPON with 09 comes after DAILY_QUEST with 10. Choose a line by its
    /// constant, never by adding one to a number.
    /// </summary>
    public static class NarrativeTutorial
    {
        public const string OLD_MAN = "ui/tutorial/15";
        public const string WELCOME = "ui/tutorial/01";
        public const string WELCOME2 = "ui/tutorial/02";
        public const string WELCOME3 = "ui/tutorial/20";
        public const string BLOCK_BUY = "ui/tutorial/03";
        public const string ENERGY_UPGRADE = "ui/tutorial/04";
        public const string WEAPON_BUY = "ui/tutorial/05";
        public const string ENEMY_TOWER = "ui/tutorial/06";
        public const string SHOTGUN = "ui/tutorial/07";
        public const string BLOCKS_DRAG = "ui/tutorial/08";
        public const string DAILY_QUEST = "ui/tutorial/10";
        public const string EVO_WEAPON = "ui/tutorial/09";
        public const string INVENTORY_TOOLBAR_CLICK = "ui/tutorial/11";
        public const string INVENTORY_ITEM_CLICK = "ui/tutorial/21";
        public const string INVENTORY_SELL = "ui/tutorial/12";
        public const string LVL_WON = "ui/tutorial/13";
        public const string BACKPACK_TOOLBAR_CLICK = "ui/tutorial/14";
        public const string PORTAL_CLICK = "ui/tutorial/16";
        public const string BOSS_PLAY_CLICK = "ui/tutorial/17";
        public const string GLOBAL_WEAPON_CLICK = "ui/tutorial/18";
        public const string GLOBAL_WEAPON_CLICK2 = "ui/tutorial/22";
    }
}
