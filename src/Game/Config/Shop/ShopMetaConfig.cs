using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The layout of the shop window.</summary>
public sealed class ShopMetaConfig : INeedsRows
{
    public List<ShopTab> Tabs = [];

    bool INeedsRows.HasRows => Tabs.Count > 0;
}

/// <summary>One tab of the shop window.</summary>
public sealed class ShopTab
{
    public string Id = "";
    public string LocalizationKey = "";
    public List<ShopSection> Sections = [];
}

/// <summary>One section of a shop tab.</summary>
public sealed class ShopSection
{
    public string Id = "";
    public string LocalizationKey = "";
    public List<ShopMeta> Data = [];
}

/// <summary>One product card of a shop section.</summary>
public sealed class ShopMeta
{
    public string TabId = "";
    public string SectionId = "";
    public string ProductId = "";
    public ShopLayoutType LayoutType;
    public ShopTag Tag;
    public ShopIconType IconType;
}

/// <summary>Finds product cards and sections of the shop window.</summary>
public static class ShopMetaConfigExtensions
{
    /// <summary>The cards of all tabs in the order in which they are shown.</summary>
    public static List<ShopMeta> Meta(this ShopMetaConfig config) =>
        [.. config.AllSections().SelectMany(section => section.Data)];

    public static ShopMeta? GetMeta(this ShopMetaConfig config, string productId) =>
        config.Meta().Find(meta => meta.ProductId == productId);

    public static List<ShopMeta> GetMeta(this ShopMetaConfig config, ShopTag tag) =>
        config.Meta().FindAll(meta => meta.Tag == tag);

    public static List<ShopSection> AllSections(this ShopMetaConfig config) =>
        [.. config.Tabs.SelectMany(tab => tab.Sections)];

    /// <summary>The shelf that the card of a kind of product fits on; none if it has no card.</summary>
    public static ShopLayoutType Layout(this ShopType type) => type switch
    {
        ShopType.GemsCurrency or ShopType.BossKeyCurrency or ShopType.FuelCurrency or ShopType.AdsTicketCurrency => ShopLayoutType.GridLayout,
        ShopType.RewardGems or ShopType.RewardFuel => ShopLayoutType.VerticalRewardLayout,
        ShopType.StarterPackOffer or ShopType.GameBoostOffer or ShopType.DailyOffer or ShopType.EvoPackOffer or ShopType.FuelOffer
            or ShopType.NoAdsTicketsOffer or ShopType.TicketsOffer => ShopLayoutType.VerticalOfferLayout,
        _ => ShopLayoutType.None,
    };

    /// <summary>Whether a pack lies among the offers instead, with a row to itself.</summary>
    public static bool IsWidePack(this ShopMeta card, ShopType type) =>
        card.LayoutType == ShopLayoutType.VerticalOfferLayout && type.Layout() == ShopLayoutType.GridLayout;
}

/// <summary>Reads the layout of the shop window: tabs, their sections and the product cards in them.</summary>
public sealed class ShopMetaConverter(ISheetSource sheets) : TableConverter<ShopMetaConfig>(sheets, "Shop config")
{
    private const string DEVELOPMENT_SHEET_1 = "1143612820";
    private const string DEVELOPMENT_SHEET_2 = "166869932";
    private const string DEVELOPMENT_SHEET_3 = "845362322";
    private const string DEVELOPMENT_SHEET_4 = "1286085181";
    private const string DEVELOPMENT_SHEET_5 = "243377421";

    protected override async Task<ShopMetaConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.SHOP_ID, "layout.csv", SheetOf(version));
        return new ShopMetaConfig { Tabs = new ShopLayoutReader().Read(sheet) };
    }

    private static string SheetOf(int version) => version switch
    {
        2 => DEVELOPMENT_SHEET_2,
        3 => DEVELOPMENT_SHEET_3,
        4 => DEVELOPMENT_SHEET_4,
        5 => DEVELOPMENT_SHEET_5,
        _ => DEVELOPMENT_SHEET_1,
    };
}

/// <summary>The sections of the shop to which other screens lead.</summary>
public static class ShopSections
{
    public const string Portal = "portal";
    public const string Gems = "gems";
    public const string Keys = "boss_keys";
    public const string Fuel = "fuel";
    public const string Tickets = "ads_tickets";
}
