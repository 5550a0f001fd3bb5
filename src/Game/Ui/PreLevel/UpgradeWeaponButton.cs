using System.Globalization;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Analytics;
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
    [Inject] private readonly WeaponWorth _weaponWorth = null!;
    [Inject] private readonly IWeaponInteractionSystem _weaponInteractionSystem = null!;
    [Inject] private readonly IBuffService _buffService = null!;
    [Inject] private readonly ButtonStepTutorials _tutorials = null!;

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
    public bool IsEvolutionLocked => IsEvolutionState && CanUpgradeWeapon && BlockEvoByGlobalLeveling.IsLocked(WeaponData!);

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

    private bool CanBuy => WeaponData != null && CanUpgradeWeapon && !IsEvolutionLocked && _purchases.CanPay(Price);

    /// <summary>Of the next stage, or of the evolution after the last one.</summary>
    private int Price => _weaponWorth.GetUpgradePrice(_block!.BlockData);

    private bool LeadsToWorkshop => IsEvolutionLocked && BlockEvoByGlobalLeveling.HasWorkshop;

    public void Init(Block block)
    {
        Release();
        _block = block;
        OnClicked += OnBuyClicked;
        _purchases.OnCoinsUpdated += UpdateActiveState;
        _buffService.OnBuffApplied += UpdateView;
        BlockEvoByGlobalLeveling.OnBalanceUpdated += UpdateView;
        UpdateView();
    }

    public void Release()
    {
        OnClicked -= OnBuyClicked;
        _purchases.OnCoinsUpdated -= UpdateActiveState;
        _buffService.OnBuffApplied -= UpdateView;
        BlockEvoByGlobalLeveling.OnBalanceUpdated -= UpdateView;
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
        if (_block?.CurrentWeapon is not { WeaponData: var data } weapon)
            return;
        PriceText.Text = Price.ToString(CultureInfo.InvariantCulture);
        DamageText.Text = _weaponWorth.GetRealAttackPowerByWeapon(weapon).ToString(CultureInfo.InvariantCulture);
        LevelText.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{data.level + 1}";
        for (var i = 0; i < UpgradeStagesImages.Count; i++)
            UpgradeStagesImages[i].SetActive(i < data.stage);
        ShowState(weapon);
        if (IsEvolutionState)
            ResetHolding();
    }

    private void ShowState(BlockWeapon weapon)
    {
        var (type, level) = (weapon.WeaponType, weapon.WeaponData.level);
        var canUpgrade = CanUpgradeWeapon;
        var isEvolution = canUpgrade && IsEvolutionState;
        var isLocked = IsEvolutionLocked;
        PriceObject.SetActive(canUpgrade && !isLocked);
        MaxLevelObjectEnable.SetActive(!canUpgrade);
        StagesObject.SetActive(!isEvolution);
        LevelText.Node.Parent!.SetActive(!isEvolution);
        EvolutionObject.SetActive(isEvolution && !isLocked);
        BuffMark.SetActive(isEvolution && !isLocked && _buffService.IsEvoHasBuff(type, level));
        BlockEvoByGlobalLeveling.Node.SetActive(isLocked);
        LvlUpDataView.Node.SetActive(isEvolution);
        if (isEvolution)
            LvlUpDataView.UpdateUI(weapon, state: !isLocked || BlockEvoByGlobalLeveling.Show(type));
    }

    /// <summary>The way to the workshop is grey while the next level there is too dear, but it can be pressed.</summary>
    private void UpdateActiveState()
    {
        IsLocked = !LeadsToWorkshop && !CanBuy;
        LooksOff = LeadsToWorkshop ? BlockEvoByGlobalLeveling.LooksOff(WeaponData!.weaponType) : !CanBuy;
    }

    private void OnBuyClicked()
    {
        if (LeadsToWorkshop)
        {
            ResetHolding();
            BlockEvoByGlobalLeveling.OpenWorkshop(WeaponData!.weaponType);
            return;
        }
        if (_block is not { BlockData.weaponData: { weaponType: var type, level: var level } } block || !CanBuy
            || !_purchases.TryPay(Price, SoftCurrencyOutcomePlaces.UpgradeWeapon, block))
            return;
        var hasEvolved = _weaponInteractionSystem.UpgradeWeapon(block);
        UpdateView();
        if (hasEvolved)
        {
            _tutorials.OnEvolutionBought();
            BuffChoosingFlow(type, level).Forget();
        }
        else
        {
            _tutorials.TeachEvolution([this]).Forget();
        }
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
}
