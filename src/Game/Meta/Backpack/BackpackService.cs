using Zorvel.Config;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Meta.Backpack;

/// <summary>The backpack that carries coins from one level into the next. It grows for gems and gears.</summary>
public sealed class BackpackService(
    IConfigService configService, IHeroProgress heroProgress, HardCurrencyService hardCurrencyService,
    GearsCurrencyService gearsCurrencyService)
{
    public bool CanUpgrade() =>
        heroProgress.BackpackLevel < GetMaxLevel()
        && hardCurrencyService.HasEnoughCurrency(GetGemCost(next: true))
        && gearsCurrencyService.HasEnoughCurrency(GetGearsCost(next: true));

    public int GetMaxLevel() => configService.BackpackConfig.Data.Count;

    /// <param name="next">The price of the level after the present one.</param>
    public int GetGemCost(bool next) => RowOf(next)?.GemCost ?? 0;

    /// <inheritdoc cref="GetGemCost"/>
    public int GetGearsCost(bool next) => RowOf(next)?.GearCost ?? 0;

    /// <summary>How many coins it carries.</summary>
    /// <param name="next">At its next level.</param>
    public int GetCapacity(bool next) => RowOf(next)?.Capacity ?? 0;

    /// <summary>Gives what is missing for the next level.</summary>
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
