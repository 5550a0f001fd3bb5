/*
 * Shows an arrow on the backpack button while BackpackService says that the next level can be
 * paid, and checks again whenever gems or gears change.
 */
using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;

namespace Zorvel.Meta.Backpack;

/// <summary>Opens the backpack from the inventory, and tells when a larger one can be paid.</summary>
public sealed class BackpackButton : BaseButton
{
    [Inject] private readonly BackpackService _backpack = null!;
    [Inject] private readonly HardCurrencyService _gems = null!;
    [Inject] private readonly GearsCurrencyService _gears = null!;

    public required Node UpgradeArrow { get; init; }

    protected override void OnAwake()
    {
        base.OnAwake();
        _gems.OnAmountUpdated += Refresh;
        _gears.OnAmountUpdated += Refresh;
        // The events tell only of later changes, so the first state is set here.
        Refresh();
    }

    protected override void OnDestroy()
    {
        // Otherwise the currency services would go on calling Refresh on a destroyed button.
        _gems.OnAmountUpdated -= Refresh;
        _gears.OnAmountUpdated -= Refresh;
    }

    private void Refresh() => UpgradeArrow.SetActive(_backpack.CanUpgrade());
}
