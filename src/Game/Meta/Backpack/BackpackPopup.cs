/*
 * Draws the backpack's level, capacities and next price, and carries out the purchase. Show fills
 * in the texts before the window appears; a click then buys the level, or closes the window and
 * has the toolbar point to the missing currency. Costs and the level limit are worked out from the
 * hero's present level at each read, so the texts must be refreshed after a purchase.
 */
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Widgets;

namespace Zorvel.Meta.Backpack;

/// <summary>Shows what the backpack holds, and sells a larger one or points to the tabs where the missing price is earned.</summary>
public sealed class BackpackPopup : BaseWindow
{
    [Inject] private readonly BackpackService _backpack = null!;
    [Inject] private readonly IHeroProgress _hero = null!;
    [Inject] private readonly HardCurrencyService _gems = null!;
    [Inject] private readonly GearsCurrencyService _gears = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly AnalyticsService _analytics = null!;
    [Inject] private readonly ToolbarService _toolbar = null!;
    [Inject] private readonly IAudioService _audio = null!;

    /// <summary>The window without the shade around it.</summary>
    public required Node Frame { get; init; }

    public required BaseButton UpgradeButton { get; init; }

    public required Label ButtonTitle { get; init; }

    public required Label LevelTitle { get; init; }

    public required Label CurrentCapacityTitle { get; init; }

    public required Label NextCapacityTitle { get; init; }

    public required Label GemCostTitle { get; init; }

    public required Label GearCostTitle { get; init; }

    public required Node GearCostObject { get; init; }

    /// <summary>All that speaks of a next level.</summary>
    public required IReadOnlyList<Node> UpgradeObjects { get; init; }

    /// <summary>
    /// Comes from the config row for BackpackLevel + 1; without such a row the service gives 0.
    /// </summary>
    private int GemCost => _backpack.GetGemCost(next: true);

    private int GearCost => _backpack.GetGearsCost(next: true);

    /// <summary>
    /// The limit is the number of config rows: with 5 rows, level 5 is the last.
    /// </summary>
    private bool IsMaxLevel => _hero.BackpackLevel >= _backpack.GetMaxLevel();

    public override void Show(Action? callback = null)
    {
        Refresh();
        base.Show(callback);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        UpgradeButton.OnClicked += OnUpgradeClicked;
    }

    /// <summary>The button is grey while the player cannot pay, but tells by a press what is missing.</summary>
    private void Refresh()
    {
        UpgradeButton.LooksOff = !_backpack.CanUpgrade();
        // CanUpgrade is false at the last level too, so the button is then both grey and locked; a
        // mere lack of currency leaves it unlocked.
        UpgradeButton.IsLocked = IsMaxLevel;
        foreach (var node in UpgradeObjects)
            node.SetActive(!IsMaxLevel);
        ButtonTitle.Text = _localization.Localize(IsMaxLevel ? Localization.Inventory.MAX_LEVEL : Localization.Inventory.LEVEL_UP);
        LevelTitle.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{_hero.BackpackLevel}";
        CurrentCapacityTitle.Text = $"{_backpack.GetCapacity(next: false)}";
        NextCapacityTitle.Text = $"{_backpack.GetCapacity(next: true)}";
        // A zero cost means that the row asks for no gears or that there is no next row.
        GearCostObject.SetActive(GearCost > 0);
        GearCostTitle.Text = CostText.Shortened(_gears.Amount, GearCost);
        GemCostTitle.Text = CostText.Shortened(_gems.Amount, GemCost);
    }

    private void OnUpgradeClicked()
    {
        // Without this check a click at the last level would pass for a lack of currency, as
        // CanUpgrade is false there as well.
        if (IsMaxLevel)
            return;
        if (_backpack.CanUpgrade())
            Upgrade();
        else
            PointToWhatIsMissing();
    }

    private void Upgrade()
    {
        // Both costs are read before the level rises. From level 2 the player pays the price in
        // row 3; read after the increment, it would be that of row 4.
        var (gemCost, gearCost) = (GemCost, GearCost);
        _hero.BackpackLevel++;
        // Reported before the spending, so the amount sent is the balance before the purchase.
        _analytics.HardOutcome(gemCost, _gems.Amount, HardCurrencyOutcomePlaces.BackpackUpgrade);
        _gems.Spend(gemCost);
        _gears.Spend(gearCost);
        _audio.PlaySound(UISoundType.SmallReward);
        Refresh();
        UITools.BigBumpScale(LevelTitle.Node, 0, power: 0.3f);
    }

    private void PointToWhatIsMissing()
    {
        Hide();
        // The flags are independent: either currency or both may be short.
        _toolbar.PointToSources(ofGems: !_gems.HasEnoughCurrency(GemCost), ofBossLoot: !_gears.HasEnoughCurrency(GearCost));
    }
}
