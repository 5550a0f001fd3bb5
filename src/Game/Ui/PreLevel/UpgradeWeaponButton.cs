using System.Globalization;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.PreLevel;

/// <summary>
/// Sells the stages of a block's weapon, one after the other while it is held, and after the last one its evolution,
/// which needs a press of its own.
/// </summary>
public sealed class UpgradeWeaponButton : HoldButton
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly CoinPurchases _purchases = null!;
    [Inject] private readonly WeaponLevelingService _weaponLevelingService = null!;
    [Inject] private readonly IWeaponInteractionSystem _weaponInteractionSystem = null!;
    [Inject] private readonly WeaponService _weaponService = null!;
    [Inject] private readonly GeneralCoinsService _generalCoinsService = null!;

    private int _index;
    private Block? _block;
    private int _currentPriceEvo;
    private int _currentPriceSoft;

    public required IReadOnlyList<Node> UpgradeStagesImages { get; init; }

    public required Label PriceText { get; init; }

    public required Label DamageText { get; init; }

    public required Label EvoTitle { get; init; }

    public required Label MaxTitle { get; init; }

    /// <summary>Seen before an evolution.</summary>
    public required Node StagesObject { get; init; }

    /// <summary>Seen when the evolution is on sale.</summary>
    public required Node SimpleUpgradeObject { get; init; }

    /// <summary>Seen when the evolution waits for the kind's own level.</summary>
    public required Node BlockEvoByGlobalLeveling { get; init; }

    /// <summary>Seen while there is something to buy.</summary>
    public required Node PriceObject { get; init; }

    /// <summary>Seen when the weapon is the best that it can be.</summary>
    public required Node MaxLevelObjectEnable { get; init; }

    private WeaponData? WeaponData => _block?.BlockData.weaponData;

    private bool IsEvolutionState => _block != null && BlocksProgressHandler.IsWeaponMaxStageReached(_block.BlockData);

    private bool CanUpgradeWeapon => _weaponInteractionSystem.CanUpgradeWeapon(WeaponData);

    private bool CanPassGlobalEvo =>
        WeaponData is not { } weapon || _weaponLevelingService.CanPassEvolution(weapon.level, weapon.weaponType);

    private int CurrentPrice => IsEvolutionState ? _currentPriceEvo : _currentPriceSoft;

    private bool CanBuy =>
        WeaponData != null && CanUpgradeWeapon && (!IsEvolutionState || CanPassGlobalEvo)
        && _generalCoinsService.HasEnoughCurrency(CurrentPrice);

    /// <param name="index">Tells the buttons of equal weapons apart.</param>
    public void Init(int index, Block block)
    {
        Release();
        (_index, _block) = (index, block);
        OnClicked += OnBuyClicked;
        _generalCoinsService.OnAmountUpdated += UpdateActiveState;
        _weaponService.OnNewEvoLvlOpened += OnWeaponEvolutionHappened;
        EvoTitle.Text = _localization.Localize(Localization.Ability.EVOLUTION);
        MaxTitle.Text = _localization.Localize(Localization.Menu.MAX);
        UpdateView();
    }

    public void Release()
    {
        OnClicked -= OnBuyClicked;
        _generalCoinsService.OnAmountUpdated -= UpdateActiveState;
        _weaponService.OnNewEvoLvlOpened -= OnWeaponEvolutionHappened;
        _block = null;
    }

    public void UpdateView()
    {
        UpdateUpgradeData();
        UpdateActiveState();
    }

    protected override void OnDestroy() => Release();

    /// <summary>Held on without enough coins, it is silent.</summary>
    protected override void ClickSound()
    {
        if (CanBuy)
            base.ClickSound();
    }

    private void UpdateUpgradeData()
    {
        if (WeaponData is not { } weapon)
            return;
        var prices = _weaponService.GetUpgradePriceConfig(weapon);
        _currentPriceSoft = _weaponService.SoftPriceForOpenNextLevel(prices.StartPrice, prices.UpgradeCoef, weapon.stage);
        _currentPriceEvo = _weaponService.EvoPriceForOpenNextLevel(weapon.weaponType, weapon.level);
        PriceText.Text = NumbersConverter.Convert(CurrentPrice);
        DamageText.Text = _weaponService.GetRealAttackPowerByWeapon(weapon).ToString(CultureInfo.InvariantCulture);
        for (var i = 0; i < UpgradeStagesImages.Count; i++)
            UpgradeStagesImages[i].SetActive(i < weapon.stage);
        ShowState();
        if (IsEvolutionState)
            ResetHolding();
    }

    private void ShowState()
    {
        var (canUpgrade, isEvolution, canPass) = (CanUpgradeWeapon, IsEvolutionState, CanPassGlobalEvo);
        var isOnSale = canUpgrade && (!isEvolution || canPass);
        PriceObject.SetActive(isOnSale);
        MaxLevelObjectEnable.SetActive(!canUpgrade);
        StagesObject.SetActive(!canUpgrade || !isEvolution);
        SimpleUpgradeObject.SetActive(canUpgrade && isEvolution && canPass);
        BlockEvoByGlobalLeveling.SetActive(canUpgrade && isEvolution && !canPass);
        Button.Enabled = isOnSale;
    }

    private void UpdateActiveState() => SetActiveState(CanBuy);

    private void OnBuyClicked()
    {
        if (_block is not { } block || !CanBuy || !_purchases.TryPay(CurrentPrice, SoftCurrencyOutcomePlaces.UpgradeWeapon, block))
            return;
        if (IsEvolutionState)
        {
            _weaponService.OpenNextLevel(_index, block.BlockData.weaponData!.weaponType);
            return;
        }
        _weaponInteractionSystem.UpgradeWeapon(block);
        UpdateView();
    }

    private void OnWeaponEvolutionHappened(int index, WeaponType type)
    {
        if (index != _index || _block == null)
            return;
        if (IsEvolutionState)
            _weaponInteractionSystem.UpgradeWeapon(_block);
        UpdateView();
    }
}
