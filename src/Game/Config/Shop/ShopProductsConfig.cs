/*
 * Turns the shop's product sheet into a list of ShopData and answers questions about it.
 * ShopProductsConverter makes one product per row and matches the TYPE and TAG cells against the
 * dictionaries of ShopUtils, which are derived from the enums. The extension methods scan the
 * finished list on each call, so their results keep its order.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;
using Zorvel.Framework.Vexo;

namespace Zorvel.Config;

/// <summary>Everything the shop sells or gives for ads.</summary>
public sealed class ShopProductsConfig : INeedsRows
{
    public List<ShopData> Products = [];

    /// <summary>
    /// ConfigSource checks this after parsing: a text that yields an empty product list is refused
    /// and the shipped record is tried instead.
    /// </summary>
    bool INeedsRows.HasRows => Products.Count > 0;
}

/// <summary>Finds products of the shop.</summary>
public static class ShopProductsConfigExtensions
{
    /// <summary>Everything the store has to know.</summary>
    public static List<ProductData> ConsumableProducts(this ShopProductsConfig config) =>
    [
        .. config.Products
            .Where(product => !product.IsReward())
            .Select(product => new ProductData(product.ProductId, ProductType.Consumable)),
    ];

    /// <summary>
    /// The first product with the id wins; an unknown id gives null.
    /// </summary>
    public static ShopData? GetData(this ShopProductsConfig config, string productId) =>
        config.Products.Find(product => product.ProductId == productId);

    public static List<ShopData> GetData(this ShopProductsConfig config, ShopType type) =>
        config.Products.FindAll(product => product.Type == type);
}

/// <summary>Reads everything the shop sells or gives for ads.</summary>
public sealed class ShopProductsConverter(ISheetSource sheets)
    : SheetConverter<ShopProductsConfig>(sheets, "Shop config", SheetConst.SHOP_ID, "products.csv", "481088676")
{
    /// <summary>
    /// The columns carry no version suffix, so the version has no influence on the result.
    /// </summary>
    protected override ShopProductsConfig Convert(Sheet sheet, int version) => new()
    {
        Products = sheet.Read(row => new ShopData
        {
            ProductId = row.Text("PRODUCT_ID"),
            Price = row.Float("PRICE"),
            Type = row.Word("TYPE", ShopUtils.Types, ShopType.None),
            Count = row.Int("COUNT"),
            Period = row.Int("PERIOD"),
            Tag = row.Word("TAG", ShopUtils.Tags, ShopTag.None),
            RewardCount = row.Int("REWARD_COUNT"),
        }),
    };
}

/// <summary>The words by which the shop's tables name kinds, tags, layouts and pictures.</summary>
public static class ShopUtils
{
    /// <summary>
    /// Must stay above Types: static initialisers run in textual order, and Types looks into this
    /// dictionary while it is built.
    /// </summary>
    private static readonly Dictionary<ShopType, string> OtherNames = new()
    {
        [ShopType.GemsCurrency] = "Currency.Hard",
        [ShopType.BossKeyCurrency] = "Currency.BossKey",
        [ShopType.FuelCurrency] = "Currency.Fuel",
        [ShopType.AdsTicketCurrency] = "Currency.AdsTicket",
        [ShopType.RewardGems] = "Reward.Gems",
        [ShopType.RewardFuel] = "Reward.Fuel",
    };

    /// <summary>
    /// A kind listed in OtherNames goes by that word, the others by their member name: GemsCurrency
    /// is found under "Currency.Hard", DailyOffer under "DailyOffer". ToDictionary throws if two
    /// kinds share a word.
    /// </summary>
    public static IReadOnlyDictionary<string, ShopType> Types { get; } =
        Enum.GetValues<ShopType>().Where(type => type != ShopType.None).ToDictionary(type => OtherNames.GetValueOrDefault(type, $"{type}"));

    /// <summary>The names of the members; that of X1_5 has a point.</summary>
    public static IReadOnlyDictionary<string, ShopTag> Tags { get; } =
        Enum.GetValues<ShopTag>().Where(tag => tag != ShopTag.None).ToDictionary(tag => $"{tag}".Replace('_', '.'));

    public static IReadOnlyDictionary<string, ShopLayoutType> Layouts => MemberWords<ShopLayoutType>.All;

    public static IReadOnlyDictionary<string, ShopIconType> Icons => MemberWords<ShopIconType>.All;
}
