using System.Globalization;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Ui.PreLevel;

/// <summary>
/// Sells the stages of a block's weapon, one after the other while it is held, and after the last one its evolution,
/// which needs a press of its own and may bring the choice of a buff. While that is locked, it leads to the workshop.
/// </summary>
public sealed class UpgradeWeaponButton : HoldButton
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly CoinPurchases _purchases = null!;
    [Inject] private readonly WeaponLevelingService _weaponLevelingService = null!;
    [Inject] private readonly IWeaponInteractionSystem _weaponInteractionSystem = null!;
    [Inject] private readonly WeaponService _weaponService = null!;
    [Inject] private readonly GeneralCoinsService _generalCoinsService = null!;
    [Inject] private readonly GearsCurrencyService _gearsService = null!;
    [Inject] private readonly HardCurrencyService _hardCurrencyService = null!;
    [Inject] private readonly WeaponDetailsCurrencyService _detailsService = null!;
    [Inject] private readonly ButtonStepTutorials _tutorials = null!;
    [Inject] private readonly IBuffService _buffService = null!;
    [Inject] private readonly RedirectUIService _redirectService = null!;

    private int _index;
    private Block? _block;

    public required IReadOnlyList<Node> UpgradeStagesImages { get; init; }

    public required Label PriceText { get; init; }

    public required Label DamageText { get; init; }

    public required Label LevelText { get; init; }

    /// <summary>Seen before an evolution.</summary>
    public required Node StagesObject { get; init; }

    /// <summary>Seen when the evolution is on sale.</summary>
    public required Node EvolutionObject { get; init; }

    /// <summary>Seen when the evolution on sale brings a buff.</summary>
    public required Node BuffMark { get; init; }

    /// <summary>Seen when the evolution waits for the kind's own level.</summary>
    public required EvolutionLockView BlockEvoByGlobalLeveling { get; init; }

    /// <summary>Seen when the evolution is next.</summary>
    public required LvlUpDataView LvlUpDataView { get; init; }

    public required ClipPlayer ShowAfterEvoAnim { get; init; }

    /// <summary>Seen while there is something to buy.</summary>
    public required Node PriceObject { get; init; }

    /// <summary>Seen when the weapon is the best that it can be.</summary>
    public required Node MaxLevelObjectEnable { get; init; }

    /// <summary>Whether the evolution is next, and waits for the kind's own level.</summary>
    public bool IsEvolutionLocked => IsEvolutionState && CanUpgradeWeapon && !CanPassGlobalEvo;

    /// <summary>Whether a press would buy an evolution.</summary>
    public bool IsReadyForEvo => IsEvolutionState && CanBuy;

    protected override UISoundType SoundOfClick => this switch
    {
        { LeadsToWorkshop: true } => UISoundType.Tap,
        { IsReadyForEvo: true } => UISoundType.WeaponEvolved,
        _ => ButtonSound,
    };

    private WeaponData? WeaponData => _block?.BlockData.weaponData;

    private bool IsEvolutionState => _block != null && BlocksProgressHandler.IsWeaponMaxStageReached(_block.BlockData);

    private bool CanUpgradeWeapon => _weaponInteractionSystem.CanUpgradeWeapon(WeaponData);

    private bool CanPassGlobalEvo =>
        WeaponData is not { } weapon || _weaponLevelingService.CanPassEvolution(weapon.level, weapon.weaponType);

    private bool CanBuy =>
        WeaponData is { } weapon && CanUpgradeWeapon && !IsEvolutionLocked && _generalCoinsService.HasEnoughCurrency(PriceOf(weapon));

    private bool LeadsToWorkshop => IsEvolutionLocked && BlockEvoByGlobalLeveling.HasWorkshop;

    /// <param name="index">Tells the buttons of equal weapons apart.</param>
    public void Init(int index, Block block)
    {
        Release();
        (_index, _block) = (index, block);
        OnClicked += OnBuyClicked;
        _generalCoinsService.OnAmountUpdated += UpdateActiveState;
        _weaponService.OnNewEvoLvlOpened += OnWeaponEvolutionHappened;
        _buffService.OnBuffApplied += UpdateView;
        _gearsService.OnAmountUpdated += UpdateView;
        _hardCurrencyService.OnAmountUpdated += UpdateView;
        _detailsService.OnAmountUpdated += UpdateView;
        UpdateView();
    }

    public void Release()
    {
        OnClicked -= OnBuyClicked;
        _generalCoinsService.OnAmountUpdated -= UpdateActiveState;
        _weaponService.OnNewEvoLvlOpened -= OnWeaponEvolutionHappened;
        _buffService.OnBuffApplied -= UpdateView;
        _gearsService.OnAmountUpdated -= UpdateView;
        _hardCurrencyService.OnAmountUpdated -= UpdateView;
        _detailsService.OnAmountUpdated -= UpdateView;
        _block = null;
    }

    public void UpdateView()
    {
        UpdateUpgradeData();
        UpdateActiveState();
    }

    protected override void OnDestroy() => Release();

    private void UpdateUpgradeData()
    {
        if (WeaponData is not { } weapon)
            return;
        PriceText.Text = NumbersConverter.Convert(PriceOf(weapon));
        DamageText.Text = _weaponService.GetRealAttackPowerByWeapon(weapon).ToString(CultureInfo.InvariantCulture);
        LevelText.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{weapon.level + 1}";
        for (var i = 0; i < UpgradeStagesImages.Count; i++)
            UpgradeStagesImages[i].SetActive(i < weapon.stage);
        ShowState(weapon);
        if (IsEvolutionState)
            ResetHolding();
    }

    /// <summary>Of the next stage, or of the evolution after the last one.</summary>
    private int PriceOf(WeaponData weapon)
    {
        if (IsEvolutionState)
            return _weaponService.EvoPriceForOpenNextLevel(weapon.weaponType, weapon.level);
        var prices = _weaponService.GetUpgradePriceConfig(weapon);
        return _weaponService.SoftPriceForOpenNextLevel(prices.StartPrice, prices.UpgradeCoef, weapon.stage);
    }

    private void ShowState(WeaponData weapon)
    {
        var canUpgrade = CanUpgradeWeapon;
        var isEvolution = canUpgrade && IsEvolutionState;
        var isLocked = IsEvolutionLocked;
        PriceObject.SetActive(canUpgrade && !isLocked);
        MaxLevelObjectEnable.SetActive(!canUpgrade);
        StagesObject.SetActive(!isEvolution);
        LevelText.Node.SetActive(!isEvolution);
        EvolutionObject.SetActive(isEvolution && !isLocked);
        BuffMark.SetActive(isEvolution && !isLocked && _buffService.IsEvoHasBuff(weapon.weaponType, weapon.level));
        BlockEvoByGlobalLeveling.Node.SetActive(isLocked);
        LvlUpDataView.Node.SetActive(isEvolution);
        if (isEvolution)
            LvlUpDataView.UpdateUI(weapon, state: !isLocked || BlockEvoByGlobalLeveling.Show(weapon.weaponType));
    }

    /// <summary>The way to the workshop is grey while the next level there is too dear, but it can be pressed.</summary>
    private void UpdateActiveState()
    {
        IsLocked = !LeadsToWorkshop && !CanBuy;
        LooksOff = LeadsToWorkshop ? BlockEvoByGlobalLeveling.LooksOff(WeaponData!.weaponType) : !CanBuy;
    }

    private void RedirectToGlobalLevelingWindow(WeaponType type)
    {
        ResetHolding();
        _redirectService.RedirectToWeaponLevelingPopup(type, _weaponLevelingService.CanUpgrade(type)).Forget();
    }

    private void OnBuyClicked()
    {
        if (LeadsToWorkshop)
            RedirectToGlobalLevelingWindow(WeaponData!.weaponType);
        if (_block is not { BlockData.weaponData: { } weapon } block || !CanBuy
            || !_purchases.TryPay(PriceOf(weapon), SoftCurrencyOutcomePlaces.UpgradeWeapon, block))
            return;
        if (IsEvolutionState)
        {
            var (type, level) = (weapon.weaponType, weapon.level);
            _tutorials.OnEvolutionBought();
            _weaponService.OpenNextLevel(_index, type);
            BuffChoosingFlow(type, level).Forget();
            return;
        }
        _weaponInteractionSystem.UpgradeWeapon(block);
        UpdateView();
        _tutorials.TeachEvolution([this]).Forget();
    }

    /// <param name="weaponLvl">The one that the weapon has just left.</param>
    private async Task BuffChoosingFlow(WeaponType type, int weaponLvl)
    {
        if (!_buffService.IsEvoHasBuff(type, weaponLvl))
            return;
        Hide();
        await _buffService.TryToShowBuffOffer(type, weaponLvl);
        if (IsGone)
            return;
        Show();
        ShowAfterEvoAnim.Play();
        _block?.PlayAttachWeaponAnimation();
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
