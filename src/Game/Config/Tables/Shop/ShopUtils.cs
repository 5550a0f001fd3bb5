using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>The words by which the shop's tables name kinds, tags, layouts and pictures.</summary>
public static class ShopUtils
{
    private static readonly Dictionary<ShopType, string> OtherNames = new()
    {
        [ShopType.GemsCurrency] = "Currency.Hard",
        [ShopType.BossKeyCurrency] = "Currency.BossKey",
        [ShopType.FuelCurrency] = "Currency.Fuel",
        [ShopType.AdsTicketCurrency] = "Currency.AdsTicket",
        [ShopType.RewardGems] = "Reward.Gems",
        [ShopType.RewardFuel] = "Reward.Fuel",
    };

    public static IReadOnlyDictionary<string, ShopType> Types { get; } =
        Enum.GetValues<ShopType>().Where(type => type != ShopType.None).ToDictionary(type => OtherNames.GetValueOrDefault(type, $"{type}"));

    /// <summary>The names of the members; that of X1_5 has a point.</summary>
    public static IReadOnlyDictionary<string, ShopTag> Tags { get; } =
        Enum.GetValues<ShopTag>().Where(tag => tag != ShopTag.None).ToDictionary(tag => $"{tag}".Replace('_', '.'));

    public static IReadOnlyDictionary<string, ShopLayoutType> Layouts => MemberWords<ShopLayoutType>.All;

    public static IReadOnlyDictionary<string, ShopIconType> Icons => MemberWords<ShopIconType>.All;
}
