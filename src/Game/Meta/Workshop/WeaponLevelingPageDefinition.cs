/*
 * Ties the workshop panel to the menu's pages: it decides whether the page is locked and whether
 * it has news, and passes showing and hiding on to the panel. Load subscribes to balance and level
 * changes, and OnDestroy takes the same handler off again. Both events end in OnChanged, which
 * redraws the panel only while the page can be used.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Ui.Toolbar;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Meta.Workshop;

/// <summary>The page of the workshop. It opens with the second level.</summary>
public sealed class WeaponLevelingPageDefinition : PageDefinition
{
    [Inject] private readonly GeneralProgressService _progress = null!;
    [Inject] private readonly IWeaponProgress _weaponProgress = null!;
    [Inject] private readonly IWeaponLevelKitService _weaponKits = null!;
    [Inject] private readonly WeaponLevelingService _leveling = null!;
    [Inject] private readonly TutorialService _tutorials = null!;

    public required WeaponLevelingPanel WeaponLevelingPanel { get; init; }

    public override PageId Id => PageId.Evolution;

    public override CanvasGroup CanvasGroup => Node.Need<CanvasGroup>();

    /// <summary>
    /// Either condition opens the page: reaching the opening level, or the unlock flag in the saved
    /// model, which holds even below that level.
    /// </summary>
    protected override bool IsLocked => _progress.LevelShowNumber < WeaponLevelingService.OpeningLevel && !_weaponProgress.Model.IsLevelingWindowUnlocked;

    /// <summary>
    /// One known kind that can be upgraded is enough.
    /// </summary>
    protected override bool HasNews => _weaponKits.AllOpenedWeaponTypes.Any(_leveling.CanUpgrade);

    public override void Load(Container container)
    {
        WeaponLevelingPanel.Offers.Watch(() => CanvasGroup.Interactable);
        _leveling.OnBalanceUpdated += OnChanged;
        _leveling.OnGlobalWeaponLevelUpgraded += OnChanged;
    }

    public void OpenPopup(WeaponType weaponType) => WeaponLevelingPanel.OpenPopup(weaponType);

    protected override void PageShowLogic(bool isForceShowed)
    {
        if (!_tutorials.IsWeaponsEvoPageClicked)
            _tutorials.IsWeaponsEvoPageClicked = true;
        WeaponLevelingPanel.Refresh();
    }

    protected override void PageHideLogic() => WeaponLevelingPanel.OnHide();

    protected override void OnDestroy()
    {
        _leveling.OnBalanceUpdated -= OnChanged;
        _leveling.OnGlobalWeaponLevelUpgraded -= OnChanged;
    }

    private void OnChanged()
    {
        UpdateButtonLockedState();
        // A closed page skips the redraw and loses nothing, since PageShowLogic refreshes the
        // panel whenever the page is shown.
        if (CanvasGroup.Interactable)
            WeaponLevelingPanel.Refresh();
    }
}
