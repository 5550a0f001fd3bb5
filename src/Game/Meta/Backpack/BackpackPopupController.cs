/*
 * Connects the backpack button, the popup and the currencies from outside the view. Initialize
 * subscribes the handlers and sets the button's first status; from then on currency changes update
 * the button, and clicks open the popup or try to buy. A purchase raises the hero's level, reports
 * and spends the price, then redraws the popup. If the price cannot be paid, the popup closes and
 * the tabs that yield the missing currencies shake.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Toolbar;
using Zorvel.Ui;
using Zorvel.Ui.Widgets;

namespace Zorvel.Meta.Backpack;

/// <summary>Sells the next level of the backpack, or points to the tabs where the missing price is earned.</summary>
public sealed class BackpackPopupController(
    BackpackPopup view, BackpackButton button, BackpackService backpack, IHeroProgress heroProgress, HardCurrencyService gems,
    GearsCurrencyService gears, ILocalization localization, AnalyticsService analytics, ToolbarService toolbar,
    IBossConfigService bossConfig, IAudioService audio) : IDisposable
{
    private int GemCost => backpack.GetGemCost(next: true);

    private int GearCost => backpack.GetGearsCost(next: true);

    /// <summary>
    /// Compares with the count of config rows, while costs are looked up by a row's Level, so the
    /// two agree only if the rows are numbered from 1 without gaps.
    /// </summary>
    private bool IsMaxLevel => heroProgress.BackpackLevel >= backpack.GetMaxLevel();

    /// <summary>Gears come from bosses.</summary>
    private PageId GearsPage => bossConfig.BossModeType == BossModeType.InLevel ? PageId.Battle : PageId.Events;

    /// <summary>
    /// Call it once: a second call would add each handler again, and one click could then buy two
    /// levels.
    /// </summary>
    public void Initialize()
    {
        button.OnClicked += OnOpenClicked;
        view.UpgradeButton.OnClicked += OnUpgradeButtonClicked;
        gems.OnAmountUpdated += UpdateNotification;
        gears.OnAmountUpdated += UpdateNotification;
        UpdateNotification();
    }

    public void Dispose()
    {
        gems.OnAmountUpdated -= UpdateNotification;
        gears.OnAmountUpdated -= UpdateNotification;
    }

    /// <summary>
    /// Changes only the button; the popup's own texts wait for UpdateVisual.
    /// </summary>
    private void UpdateNotification() => button.SetUpgradeAvailabilityStatus(backpack.CanUpgrade());

    private void OnOpenClicked()
    {
        view.Show();
        UpdateVisual();
    }

    private void UpdateVisual()
    {
        view.UpdateVisual(IsMaxLevel, backpack.CanUpgrade());
        view.ButtonTitle.Text = localization.Localize(IsMaxLevel ? Localization.Inventory.MAX_LEVEL : Localization.Inventory.LEVEL_UP);
        view.LevelTitle.Text = $"{localization.Localize(Localization.Menu.LEVEL)}{heroProgress.BackpackLevel}";
        view.SetCapacity(backpack.GetCapacity(next: false), backpack.GetCapacity(next: true));
        // An empty text stands for a level that costs no gears, where a shortened cost would
        // otherwise show a zero price.
        view.SetupCost(GearCost == 0 ? "" : CostText.Shortened(gears.Amount, GearCost), CostText.Shortened(gems.Amount, GemCost));
    }

    private void OnUpgradeButtonClicked()
    {
        if (IsMaxLevel)
            return;
        if (backpack.CanUpgrade())
            Upgrade();
        else
            PointToWhatIsMissing();
    }

    private void Upgrade()
    {
        // The costs follow BackpackLevel, so they are kept before it rises. If level 3 costs 10
        // gems and level 4 costs 20, a hero at level 2 must pay 10, not 20.
        var (gemCost, gearCost) = (GemCost, GearCost);
        heroProgress.BackpackLevel++;
        analytics.HardOutcome(gemCost, gems.Amount, HardCurrencyOutcomePlaces.BackpackUpgrade);
        gems.Spend(gemCost);
        gears.Spend(gearCost);
        audio.PlaySound(UISoundType.SmallReward);
        UpdateVisual();
        UITools.BigBumpScale(view.LevelTitle.Node, 0, power: 0.3f);
    }

    private void PointToWhatIsMissing()
    {
        view.Hide();
        // Two separate checks, not an either-or, so both tabs shake when both currencies are
        // short.
        if (!gears.HasEnoughCurrency(GearCost))
            toolbar.PlayShake(GearsPage);
        if (!gems.HasEnoughCurrency(GemCost))
            toolbar.PlayShake(PageId.Shop);
    }
}
