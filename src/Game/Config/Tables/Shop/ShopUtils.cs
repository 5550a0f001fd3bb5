using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>The words by which the shop's tables name kinds, tags, layouts and pictures.</summary>
public static class ShopUtils
{
    public static IReadOnlyDictionary<string, ShopType> Types { get; } = new Dictionary<string, ShopType>
    {
        ["Currency.Hard"] = ShopType.GemsCurrency,
        ["Currency.BossKey"] = ShopType.BossKeyCurrency,
        ["NoAdsPremiumOffer"] = ShopType.NoAdsPremiumOffer,
        ["NoAdsBaseOffer"] = ShopType.NoAdsBaseOffer,
        ["NoAdsDeltaOffer"] = ShopType.NoAdsDeltaOffer,
        ["StarterPackOffer"] = ShopType.StarterPackOffer,
        ["GameBoostOffer"] = ShopType.GameBoostOffer,
        ["DailyOffer"] = ShopType.DailyOffer,
        ["EvoPackOffer"] = ShopType.EvoPackOffer,
        ["Currency.Fuel"] = ShopType.FuelCurrency,
        ["FuelPack"] = ShopType.FuelPack,
        ["FuelOffer"] = ShopType.FuelOffer,
        ["Currency.AdsTicket"] = ShopType.AdsTicketCurrency,
        ["NoAdsTicketsOffer"] = ShopType.NoAdsTicketsOffer,
        ["TicketsOffer"] = ShopType.TicketsOffer,
        ["Reward.Gems"] = ShopType.RewardGems,
        ["Reward.Fuel"] = ShopType.RewardFuel,
    };

    public static IReadOnlyDictionary<string, ShopTag> Tags { get; } = new Dictionary<string, ShopTag>
    {
        ["FirstPurchaseX2"] = ShopTag.FirstPurchaseX2,
        ["BaseBenefitValue"] = ShopTag.BaseBenefitValue,
        ["BenefitAutoCalculated"] = ShopTag.BenefitAutoCalculated,
        ["X1"] = ShopTag.X1,
        ["X1.5"] = ShopTag.X1_5,
        ["X2"] = ShopTag.X2,
        ["Step1"] = ShopTag.Step1,
        ["Step2"] = ShopTag.Step2,
        ["Step3"] = ShopTag.Step3,
        ["Step4"] = ShopTag.Step4,
        ["Step5"] = ShopTag.Step5,
        ["Step6"] = ShopTag.Step6,
        ["FirstFree"] = ShopTag.FirstFree,
    };

    public static IReadOnlyDictionary<string, ShopLayoutType> Layouts => MemberWords<ShopLayoutType>.All;

    public static IReadOnlyDictionary<string, ShopIconType> Icons => MemberWords<ShopIconType>.All;
}
