using System.Globalization;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Services.Analytics;
using Zorvel.Services.Energy;

namespace Zorvel.Ui.PreLevel;

/// <summary>Sells faster energy for the rest of the level, one step after the other while it is held.</summary>
public sealed class UpgradeEnergySpeedButton : HoldButton
{
    [Inject] private readonly IEnergyService _energyService = null!;
    [Inject] private readonly CoinPurchases _purchases = null!;
    [Inject] private readonly ResourceSpawnService _spawnService = null!;

    /// <summary>Units a second.</summary>
    public required Label SpeedText { get; init; }

    public required Label PriceText { get; init; }

    private long Price => _energyService.GetCurrentPrice(_spawnService.ResourceRefillLevel);

    protected override void OnStart()
    {
        OnClicked += OnBuyClicked;
        _purchases.OnCoinsUpdated += UpdateData;
        _spawnService.OnResourceLevelUpdated += UpdateData;
    }

    /// <summary>The wallet may hold coins that no counter shows yet.</summary>
    protected override void OnEnable() => UpdateData();

    protected override void OnDestroy()
    {
        _purchases.OnCoinsUpdated -= UpdateData;
        _spawnService.OnResourceLevelUpdated -= UpdateData;
    }

    private void UpdateData()
    {
        PriceText.Text = NumbersConverter.Convert(Price);
        SpeedText.Text = _spawnService.ResourceRefillSpeedPerSecond.ToString("G6", CultureInfo.InvariantCulture);
        SetActiveState(_purchases.CanPay(Price));
    }

    private void OnBuyClicked()
    {
        var price = Price;
        if (!_purchases.TryPay(price, SoftCurrencyOutcomePlaces.UpgradeEnergy))
            return;
        _spawnService.UpgradeSpeed();
        _spawnService.AddCost(price);
    }
}
