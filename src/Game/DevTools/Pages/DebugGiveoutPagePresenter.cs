using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Energy;

namespace Zorvel.DevTools;

/// <summary>A row for each currency.</summary>
public sealed class DebugGiveoutPagePresenter(IGameModesService modes, AddResourcesAction resources, ICommonProgress commonProgress)
    : DebugPagePresenterBase
{
    public override IEnumerable<DebugRow> Rows() =>
    [
        Row("Coins", CurrencyType.Coins, 1000, 1_000_000),
        Row("Gems", CurrencyType.HardCurrency, 100, 10_000),
        Row("Boss keys", CurrencyType.BossKey, 1, 10),
        Row("Evolution", CurrencyType.Evolution, 10, 1000),
        Row("Dust", CurrencyType.Dust, 1000, 1_000_000),
        Row("Gears", CurrencyType.Gears, 100, 10_000),
        Row("Energy", CurrencyType.Energy, 10, 1000),
        Row("Designs", CurrencyType.PlayerStuff, 100, 10_000),
        Row("Details", CurrencyType.GunDetails, 100, 10_000),
        Row("Fuel", CurrencyType.Fuel, 1, 10),
        Row("Tickets", CurrencyType.AdsTickets, 1, 10),
        Row("Experience", CurrencyType.Exp, 100, 10_000),
        new(
            "Reset",
            new DebugButton("Currencies", resources.ResetCurrencies),
            new DebugButton("Energy level", () => modes.Find<ResourceSpawnService>()?.ResetLevel()),
            new DebugButton("Profile level", ResetProfile)),
    ];

    private DebugRow Row(string title, CurrencyType type, int step, int plenty) => new(
        title,
        new DebugNumber(() => NumbersConverter.Convert(resources.GetCurrentValue(type)), value => resources.Set(type, value)),
        new DebugButton("to 0", () => resources.Set(type, 0)),
        new DebugButton($"-{NumbersConverter.Convert(step)}", () => resources.Step(type, -step)),
        new DebugButton($"+{NumbersConverter.Convert(step)}", () => resources.Step(type, step)),
        new DebugButton($"+{NumbersConverter.Convert(plenty)}", () => resources.Step(type, plenty)));

    private void ResetProfile()
    {
        commonProgress.SetExpCount(0);
        commonProgress.SetProfileLevel(1);
    }
}
