/*
 * Joins the parts of the inventory screen and passes the player's taps on to PlayerStuffService.
 * Sorting, wearing and selling all end in UpdateUI, which redraws designs, list, worn items and
 * two buttons from what the services now report; events of the equipment and slot services lead
 * there too. A tap on a listed item opens BigStuffPopUp, whose event comes back to Apply.
 */
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Equipment;
using Zorvel.Meta.Backpack;
using Zorvel.Services;

namespace Zorvel.Shop.Inventory;

/// <summary>The inventory: the hero with what he wears, all else that he owns, and what can be done with it.</summary>
public sealed class PlayerStuffWindow : BaseWindow
{
    [Inject] private readonly PlayerStuffService _equipment = null!;
    [Inject] private readonly SlotService _slots = null!;
    [Inject] private readonly ILocalization _localization = null!;

    private SortInventoryType _order;

    public required PlayerAppliedStuffWindow PlayerAppliedStuff { get; init; }

    public required PlayerStuffScroller Scroller { get; init; }

    public required DesignsHolderUI Designs { get; init; }

    public required BaseButton ApplyBestButton { get; init; }

    public required BaseButton SellStuffButton { get; init; }

    public required BaseButton SortInventoryButton { get; init; }

    /// <summary>Names the order that a tap brings.</summary>
    public required Label SortTitle { get; init; }

    public required BigStuffPopUp BigStuffPopUp { get; init; }

    public required SellResultWindow SellResultWindow { get; init; }

    public required BackpackPopup BackpackPopup { get; init; }

    public required BackpackButton BackpackButton { get; init; }

    public override void Show(Action? callback = null)
    {
        // Each opening starts by rarity, whatever was chosen before, and Sort runs UpdateUI, so
        // the content is refreshed before the window shows.
        Sort(SortInventoryType.ByRarity);
        base.Show(callback);
    }

    public void HidePopups()
    {
        // A popup added to this window must join the list, or leaving the page will not close it.
        foreach (var popup in new BaseWindow[] { BackpackPopup, BigStuffPopUp, PlayerAppliedStuff.SlotPopUp, SellResultWindow })
            popup.HideImmediately();
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        ApplyBestButton.OnClicked += ApplyBest;
        SellStuffButton.OnClicked += Sell;
        SortInventoryButton.OnClicked += () => Sort(_order == SortInventoryType.ByRarity ? SortInventoryType.ByStuffType : SortInventoryType.ByRarity);
        Scroller.OnItemClicked += Compare;
        BigStuffPopUp.OnStuffApplyClicked += Apply;
        BackpackButton.OnClicked += () => BackpackPopup.Show();
        _equipment.OnUIUpdateManuallyCalled += UpdateUI;
        _slots.OnSlotUIChanged += UpdateUI;
    }

    protected override void OnDestroy()
    {
        // Until these are removed, both services keep a reference to this window and would go on
        // calling UpdateUI.
        _equipment.OnUIUpdateManuallyCalled -= UpdateUI;
        _slots.OnSlotUIChanged -= UpdateUI;
    }

    private void UpdateUI()
    {
        // Goes before the scroller, since it sets the list's EndPadding, which must be in place
        // when the list gets its source.
        Designs.RefreshUI();
        Scroller.RefreshUI(_order);
        PlayerAppliedStuff.ApplyStuff(_equipment.GetAppliedStuffList());
        ApplyBestButton.SetActiveState(_equipment.HasNotAppliedBetterStuff());
        SellStuffButton.SetActiveState(_equipment.HasStuffForSell());
    }

    private void Sort(SortInventoryType order)
    {
        _order = order;
        // Shows the other order: CLASS while the list is by rarity, QUALITY while it is by kind.
        SortTitle.Text = _localization.Localize(order == SortInventoryType.ByRarity ? Localization.Inventory.CLASS : Localization.Inventory.QUALITY);
        UpdateUI();
    }

    /// <summary>
    /// Relies on a worn item of the chosen kind, as First throws when it finds none.
    /// </summary>
    private void Compare(PlayerStuffData chosen) =>
        BigStuffPopUp.Show(_equipment.GetAppliedStuffList().First(worn => worn.stuffType == chosen.stuffType), chosen);

    private void Apply(PlayerStuffData item)
    {
        _equipment.ApplySingleStuff(item);
        UpdateUI();
    }

    private void ApplyBest()
    {
        _equipment.ApplyAllBest();
        UpdateUI();
    }

    private void Sell()
    {
        // SellTrash runs before the result window opens, so the redraw below reads the stock as
        // the sale left it.
        SellResultWindow.Show(_equipment.SellTrash());
        UpdateUI();
    }
}
