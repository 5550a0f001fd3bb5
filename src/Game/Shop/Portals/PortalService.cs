using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;

namespace Zorvel.Shop.Portals;

/// <summary>What it takes to open a portal: its price, or one of the day's videos.</summary>
public sealed class PortalService(
    World world, ShopResourcesService resources, LootBoxPriceConfig prices, IShopProgress shopProgress, HardCurrencyService gems)
    : IInitializable, IDisposable
{
    private const int GemsForX100 = 1000;
    private const int GemsForX1000 = 10_000;

    private GreatPortalRollData Unlocks => shopProgress.Model.GreatPortalRollData;

    private List<FreeRollData> Records => shopProgress.Model.FreeRollData.FreeRollsData;

    public void Initialize() => gems.OnAmountUpdated += UnlockSizes;

    public void Dispose() => gems.OnAmountUpdated -= UnlockSizes;

    /// <summary>Takes the price and names what it has paid for; nothing if the portal cannot be bought.</summary>
    public LootBoxShopData? PurchaseLootBox(PortalType type, LootBoxSizeType size)
    {
        if (!CanPurchaseLootBox(type, size))
            return null;
        var data = GetTargetLootBoxData(type, size)!;
        resources.ProcessLootBoxPurchase(data);
        return data;
    }

    public bool CanPurchaseLootBox(PortalType type, LootBoxSizeType size) =>
        GetTargetLootBoxData(type, size) is { PriceData: var price } && IsUnlocked(size) && resources.ValidatePrice(price.CurrencyType, price.Price);

    /// <summary>The large sizes open for good once the player has held many gems.</summary>
    public bool IsUnlocked(LootBoxSizeType size) => size switch
    {
        LootBoxSizeType.X100 => Unlocks.IsX100Unlocked,
        LootBoxSizeType.X1000 => Unlocks.IsX1000Unlocked,
        _ => true,
    };

    public LootBoxShopData? GetTargetLootBoxData(PortalType type, LootBoxSizeType size) => prices.PortalDataList.GetValueOrDefault((type, size));

    public int GetAvailableForAdsCount(PortalType type, LootBoxSizeType size) =>
        (GetTargetLootBoxData(type, size)?.ForRewardCount ?? 0) - ViewedToday(type, size);

    public bool HasFreeRollReward(PortalType type, LootBoxSizeType size) => GetAvailableForAdsCount(type, size) > 0;

    public void MarkFreeRollRewardTaken(PortalType type, LootBoxSizeType size)
    {
        var viewed = ViewedToday(type, size) + 1;
        Records.RemoveAll(record => IsOf(record, type, size));
        Records.Add(new() { PortalType = type, LootBoxSizeType = size, ViewedRewards = viewed, LastWatchedDate = world.Clock.Now });
        shopProgress.SaveData(true);
    }

    /// <summary>For the lesson: the player can pay for one roll afterwards.</summary>
    public void AddGemsForRollIfNeed()
    {
        if (GetTargetLootBoxData(PortalType.Items, LootBoxSizeType.Small)?.PriceData.Price - gems.Amount is > 0 and { } missing)
            gems.Add(missing);
    }

    private int ViewedToday(PortalType type, LootBoxSizeType size) =>
        Records.Find(record => IsOf(record, type, size)) is { } last && last.LastWatchedDate.Date == world.Clock.Today ? last.ViewedRewards : 0;

    private static bool IsOf(FreeRollData record, PortalType type, LootBoxSizeType size) => record.PortalType == type && record.LootBoxSizeType == size;

    private void UnlockSizes()
    {
        Unlock(ref Unlocks.IsX100Unlocked, GemsForX100);
        Unlock(ref Unlocks.IsX1000Unlocked, GemsForX1000);
    }

    private void Unlock(ref bool isUnlocked, int above)
    {
        if (isUnlocked || gems.Amount <= above)
            return;
        isUnlocked = true;
        shopProgress.SaveData(true);
    }
}

/// <summary>Checks and takes the price of a portal.</summary>
public sealed class ShopResourcesService(GeneralCoinsService coins, HardCurrencyService gems, EvoCurrencyService evolution, AnalyticsService analytics)
{
    public bool ValidatePrice(CurrencyType currency, int price) => currency == CurrencyType.Free || WalletOf(currency)?.HasEnoughCurrency(price) == true;

    public void ProcessLootBoxPurchase(LootBoxShopData data)
    {
        var (currency, price) = data.PriceData;
        if (currency == CurrencyType.HardCurrency)
            analytics.HardOutcome(price, gems.Amount, HardCurrencyOutcomePlaces.PortalRoll);
        WalletOf(currency)?.Spend(price);
    }

    private BaseCurrencyService? WalletOf(CurrencyType currency) => currency switch
    {
        CurrencyType.Coins => coins,
        CurrencyType.HardCurrency => gems,
        CurrencyType.Evolution => evolution,
        _ => null,
    };
}
