using System.Globalization;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Analytics;

namespace Zorvel.Ui.PreLevel;

/// <summary>Sells the next block of the tower, until it is full.</summary>
public sealed class AddBlockButton : BaseButton
{
    [Inject] private readonly TowerBlocksService _towerBlocksService = null!;
    [Inject] private readonly CoinPurchases _purchases = null!;

    private int _currentPrice;

    public required Label PriceText { get; init; }

    /// <summary>Goes while the tower is full; the button itself goes on listening.</summary>
    public required BaseWindow Window { get; init; }

    protected override void OnStart()
    {
        OnClicked += OnBuyClicked;
        _purchases.OnCoinsUpdated += UpdateView;
        _towerBlocksService.OnBlocksUpdated += UpdateView;
    }

    /// <summary>The wallet may hold coins that no counter shows yet.</summary>
    protected override void OnEnable() => UpdateView();

    protected override void OnDestroy()
    {
        _purchases.OnCoinsUpdated -= UpdateView;
        _towerBlocksService.OnBlocksUpdated -= UpdateView;
    }

    private void UpdateView()
    {
        _currentPrice = _towerBlocksService.GetPrice();
        PriceText.Text = _currentPrice.ToString(CultureInfo.InvariantCulture);
        SetActiveState(_purchases.CanPay(_currentPrice));
        CheckMaxBlocks();
    }

    private void CheckMaxBlocks()
    {
        var isFull = _towerBlocksService.IsMaxBlocksCount;
        if (isFull != Window.IsShown)
            return;
        if (isFull)
            Window.Hide();
        else
            Window.Show();
    }

    private void OnBuyClicked()
    {
        if (!_purchases.TryPay(_currentPrice, SoftCurrencyOutcomePlaces.AddBlock))
            return;
        _towerBlocksService.AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
        UpdateView();
    }
}
