using Zorvel.Config;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Meta.Backpack;

/// <inheritdoc/>
public sealed class BackpackService(
    IConfigService configService, IHeroProgress heroProgress, HardCurrencyService hardCurrencyService,
    GearsCurrencyService gearsCurrencyService) : IBackpackService
{
    public bool CanUpgrade() =>
        GetMaxLevel() != heroProgress.BackpackLevel
        && hardCurrencyService.HasEnoughCurrency(GetGemCost(next: true))
        && gearsCurrencyService.HasEnoughCurrency(GetGearsCost(next: true));

    public int GetMaxLevel() => configService.BackpackConfig.Data.Count;

    public int GetGemCost(bool next) => RowOf(next)?.GemCost ?? 0;

    public int GetGearsCost(bool next) => RowOf(next)?.GearCost ?? 0;

    public int GetCapacity(bool next) => RowOf(next)?.Capacity ?? 0;

    public void AddCurrencyForUpgradeIfNeed()
    {
        FillUp(hardCurrencyService, GetGemCost(next: true));
        FillUp(gearsCurrencyService, GetGearsCost(next: true));
    }

    private static void FillUp(BaseCurrencyService currency, int amount)
    {
        if (!currency.HasEnoughCurrency(amount))
            currency.Add(amount - currency.Amount);
    }

    private BackpackData? RowOf(bool next)
    {
        var level = heroProgress.BackpackLevel + (next ? 1 : 0);
        return configService.BackpackConfig.Data.Find(row => row.Level == level);
    }
}
