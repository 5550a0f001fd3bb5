using System.Globalization;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;
using Zorvel.Services;
using Zorvel.Services.Analytics;

namespace Zorvel.Ui.PreLevel;

/// <summary>Sells the next level of a block.</summary>
public sealed class UpgradeBlockButton : BaseButton
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly CoinPurchases _purchases = null!;
    [Inject] private readonly PlayerOnTowerService _playerOnTowerService = null!;
    [Inject] private readonly UpgradeBlocksService _upgradeBlocksService = null!;
    [Inject] private readonly IBlocksInteractionSystem _blocksInteractionSystem = null!;

    private Block? _block;
    private HealthComponent? _heroHealth;
    private int _currentPrice;

    public required Label PriceText { get; init; }

    public required Label HpNumberText { get; init; }

    public required Label LevelNumberText { get; init; }

    /// <summary>Seen while the block can still be improved.</summary>
    public List<Node> MaxLevelObjectDisable { get; init; } = [];

    /// <summary>Seen at the last level.</summary>
    public required Node MaxLevelObjectEnable { get; init; }

    private bool CanUpgrade => _block != null && _blocksInteractionSystem.CanUpgradeBlock(_block);

    public void Init(Block block)
    {
        Release();
        _block = block;
        OnClicked += OnBuyClicked;
        _purchases.OnCoinsUpdated += UpdateBuyableView;
        _heroHealth = _playerOnTowerService.CurrentPlayerOnTower?.HealthComponent;
        if (_heroHealth != null)
            _heroHealth.CurrentFullHealth.OnValueChanged += OnPlayerHpChanged;
        UpdateView();
    }

    public void Release()
    {
        OnClicked -= OnBuyClicked;
        _purchases.OnCoinsUpdated -= UpdateBuyableView;
        if (_heroHealth != null)
            _heroHealth.CurrentFullHealth.OnValueChanged -= OnPlayerHpChanged;
        (_block, _heroHealth) = (null, null);
    }

    public void UpdateView()
    {
        UpdateUpgradeData();
        UpdateBuyableView();
        UpdateAvailableState();
    }

    protected override void OnDestroy() => Release();

    private void UpdateUpgradeData()
    {
        if (_block == null)
            return;
        var level = _block.BlockData.blockLvl;
        _currentPrice = _upgradeBlocksService.GetPrice(level);
        PriceText.Text = _currentPrice.ToString(CultureInfo.InvariantCulture);
        HpNumberText.Text = NumbersConverter.Convert(_upgradeBlocksService.GetTotalHp(level));
        LevelNumberText.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{level + 1}";
    }

    private void UpdateBuyableView() => SetActiveState(CanUpgrade && _purchases.CanPay(_currentPrice));

    private void UpdateAvailableState()
    {
        MaxLevelObjectDisable.ForEach(node => node.SetActive(CanUpgrade));
        MaxLevelObjectEnable.SetActive(!CanUpgrade);
    }

    private void OnPlayerHpChanged(float hp) => UpdateUpgradeData();

    private void OnBuyClicked()
    {
        if (_block == null || !_purchases.TryPay(_currentPrice, SoftCurrencyOutcomePlaces.UpgradeBlock, _block))
            return;
        _blocksInteractionSystem.UpgradeBlock(_block);
        UpdateView();
    }
}
