/*
 * Shows one weapon kind in detail and offers its next level. Show stores the kind and fills in
 * what depends on the kind alone, then Refresh writes what changes with level and balance, and can
 * be called again while the window is open. The popup buys nothing itself: a press raises
 * OnUpgradeClicked with the stored kind, and WeaponLevelingPanel makes the purchase and calls
 * Celebrate if it succeeds.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Icons;
using Zorvel.Ui.Widgets;

namespace Zorvel.Meta.Workshop;

/// <summary>One weapon kind: what its next level brings and costs, and the milestones on its way.</summary>
public sealed class WeaponLevelingPopup : BaseWindow
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IIconService _iconService = null!;
    [Inject] private readonly WorkshopService _workshop = null!;
    [Inject] private readonly WeaponLevelingService _leveling = null!;

    /// <summary>
    /// Set by Show, and read by Refresh and by the button's handler, so Show has to store it before
    /// it calls Refresh.
    /// </summary>
    private WeaponType _weaponType;

    /// <summary>Also when the player cannot pay.</summary>
    public event Action<WeaponType>? OnUpgradeClicked;

    public required Label WeaponName { get; init; }

    public required Label Description { get; init; }

    public required WeaponPortrait WeaponPicture { get; init; }

    /// <summary>Behind the picture; it takes the kind's colour.</summary>
    public required Image Glow { get; init; }

    public required Label LevelNumber { get; init; }

    public required Label CurrentAttack { get; init; }

    public required Node AttackArrow { get; init; }

    public required Label NextAttack { get; init; }

    public required WeaponLevelingTree Tree { get; init; }

    public required Image DetailPicture { get; init; }

    /// <summary>Each stands on a tray, which goes away with a price of 0.</summary>
    public required (Label Details, Label Gears, Label Gems) CostTexts { get; init; }

    /// <summary>It can be pressed while it is grey, to learn where to get what is lacking.</summary>
    public required BaseButton UpgradeButton { get; init; }

    public required Label UpgradeButtonTitle { get; init; }

    public void Show(WeaponType weaponType)
    {
        _weaponType = weaponType;
        WeaponName.Text = _localization.Localize(weaponType.ToLocalizationWeaponKey());
        Description.Text = _localization.Localize(_iconService.GetWeaponDescription(weaponType));
        // Look 0 is that of the first evolution; it is shown here whichever evolution the kind has
        // reached.
        WeaponPicture.Show(weaponType, 0);
        // Only the hue comes from the kind; the glow keeps the transparency it already has.
        Glow.Color = _iconService.GetWeaponUIColor(weaponType).WithAlpha(Glow.Alpha);
        DetailPicture.Sprite = _iconService.GetWeaponDetailIcon(weaponType);
        // Has to come before the jump, because the tree finds its last opened milestone in the
        // list that Refresh loads.
        Refresh();
        Tree.JumpToLastOpened();
        Show();
    }

    public void Refresh()
    {
        var (price, isMax) = (_workshop.GetPrice(_weaponType), _leveling.IsMaxLevel(_weaponType));
        LevelNumber.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{_leveling.GetGlobalWeaponLevel(_weaponType)}";
        CurrentAttack.Text = $"{_workshop.GetCurrentLevelDamage(_weaponType)}";
        NextAttack.Text = $"{_workshop.GetNextLevelDamage(_weaponType)}";
        Tree.Refresh(_weaponType);
        Write(CostTexts.Details, price.Details);
        Write(CostTexts.Gears, price.Gears);
        Write(CostTexts.Gems, price.Gems);
        // Two separate states: too little currency only makes the button look off, so a press
        // still leads to the hint about what is lacking, while the highest level locks it.
        UpgradeButtonTitle.Text = _localization.Localize(isMax ? Localization.Menu.MAX : Localization.MainUI.UPGRADE);
        (UpgradeButton.LooksOff, UpgradeButton.IsLocked) = (!_leveling.CanUpgrade(_weaponType), isMax);
    }

    /// <summary>After a level was bought.</summary>
    public void Celebrate(bool isMilestone)
    {
        // The tree picks the milestone from the data it last loaded, so it has to be refreshed
        // after the purchase for the new one to be found.
        if (isMilestone)
            Tree.PlayAnimationAtLastOpened();
        foreach (var node in new[] { LevelNumber.Node, AttackArrow, NextAttack.Node })
        {
            // Completing the old punch brings the node back to its resting scale. Quick purchases
            // would otherwise start each punch from a half-finished one, and the size could drift.
            node.KillTweens(complete: true);
            node.PunchScale(new Vector2(0.15f), 0.38f, vibrations: 2).Ease(Ease.InCubic).InRealTime();
        }
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        // The field is read at the moment of the press, so this one subscription serves every kind
        // the popup is opened for.
        UpgradeButton.OnClicked += () => OnUpgradeClicked?.Invoke(_weaponType);
    }

    private static void Write(Label text, LevelCost cost)
    {
        text.Node.Parent!.SetActive(cost.Needed != 0);
        text.Text = CostText.Plain(cost.Held, cost.Needed);
    }
}
