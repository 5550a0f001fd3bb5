/*
 * Ties the inventory window to the page system: it decides when the page is locked, when it has
 * news, and what showing and hiding do. Load creates the tutorial, so it must have run before
 * TryShowTutorial is called on an open page. From then on each save of the hero and each change of
 * the three currencies reaches a handler here, until OnDestroy takes them off.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Meta.Backpack;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Shop.Inventory;

/// <summary>The page of the hero's equipment. It opens with his first find, or with the second level.</summary>
public sealed class InventoryPageDefinition : PageDefinition
{
    private const int OpeningLevel = 2;

    [Inject] private readonly GeneralProgressService _progress = null!;
    [Inject] private readonly IHeroProgress _heroProgress = null!;
    [Inject] private readonly PlayerStuffService _equipment = null!;
    [Inject] private readonly SlotService _slots = null!;
    [Inject] private readonly BackpackService _backpack = null!;
    [Inject] private readonly DustCurrencyService _dust = null!;
    [Inject] private readonly HardCurrencyService _gems = null!;
    [Inject] private readonly GearsCurrencyService _gears = null!;

    private InventoryTutorial _tutorial = null!;

    public required PlayerStuffWindow StuffWindow { get; init; }

    public override PageId Id => PageId.Inventory;

    public override CanvasGroup CanvasGroup => Node.Need<CanvasGroup>();

    /// <summary>
    /// Both halves must hold to lock the page: at level 1 with nothing found it is locked, while a
    /// find at level 1, or level 2 without one, opens it.
    /// </summary>
    protected override bool IsLocked => _progress.LevelShowNumber < OpeningLevel && !_heroProgress.Model.AnyStuffWasGet;

    protected override bool HasNews =>
        _equipment.HasNotAppliedBetterStuff() || _equipment.HasStuffForSell() || _slots.AnySlotsReadyToUpgrade() || _backpack.CanUpgrade();

    /// <summary>Items, slots and designs are all saved with the hero.</summary>
    public override void Load(Container container)
    {
        _tutorial = container.Create<InventoryTutorial>(StuffWindow);
        _heroProgress.OnDataUpdated += OnHeroSaved;
        foreach (var currency in Currencies)
            currency.OnAmountUpdated += UpdateNotification;
    }

    /// <inheritdoc cref="InventoryTutorial.TryShowTutorial"/>
    public async Task<bool> TryShowTutorial(TutorialOrder order) => !IsLocked && await _tutorial.TryShowTutorial(order);

    protected override void PageShowLogic(bool isForceShowed) => StuffWindow.Show();

    /// <summary>
    /// Closes the popups alone; StuffWindow itself is not told to hide.
    /// </summary>
    protected override void PageHideLogic() => StuffWindow.HidePopups();

    protected override void OnDestroy()
    {
        _heroProgress.OnDataUpdated -= OnHeroSaved;
        foreach (var currency in Currencies)
            currency.OnAmountUpdated -= UpdateNotification;
    }

    /// <summary>
    /// Load and OnDestroy both walk this list, so a currency added here is subscribed and released
    /// alike.
    /// </summary>
    private BaseCurrencyService[] Currencies => [_dust, _gems, _gears];

    private void OnHeroSaved(object model) => UpdateButtonLockedState();
}
