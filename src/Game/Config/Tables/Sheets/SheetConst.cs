namespace Zorvel.Config.Tables;

/// <summary>
/// The designers' documents by what they hold. The same names are folders of the shipped tables;
/// settings give each the identifier it has at the spreadsheet service.
/// </summary>
public static class SheetConst
{
    public const string GAME_ID = "balance";
    public const string SHOP_ID = "shop";
    public const string FEATURES_ID = "meta";
    public const string BOSS_ID = "boss";
    public const string LEVEL_ID = "reward-level";
    public const string OFFERS_ID = "offers";
    public const string WEAPONS_GLOBAL_LEVELING_1_ID = "leveling-1";
    public const string WEAPONS_GLOBAL_LEVELING_2_ID = "leveling-2";
    public const string WEAPONS_GLOBAL_LEVELING_3_ID = "leveling-3";
    public const string WEAPONS_GLOBAL_LEVELING_4_ID = "leveling-4";
}
