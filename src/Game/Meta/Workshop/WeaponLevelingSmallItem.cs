/*
 * Draws a weapon kind's card from the workshop, leveling and kit services. Refresh rewrites all of
 * it and keeps no state between calls; WeaponLevelingPanel calls it for each card and opens the
 * popup when one is clicked.
 */
using System.Globalization;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;

namespace Zorvel.Meta.Workshop;

/// <summary>The card of a weapon kind. Its "on" objects are seen once the player has come to know the kind, its "off" objects before.</summary>
public sealed class WeaponLevelingSmallItem : BaseButton
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly WorkshopService _workshop = null!;
    [Inject] private readonly WeaponLevelingService _leveling = null!;
    [Inject] private readonly IWeaponLevelKitService _kits = null!;

    public required WeaponType CardWeaponType { get; init; }

    public required Label NameText { get; init; }

    public required Label LevelLabel { get; init; }

    public required Label AttackText { get; init; }

    public required Label LevelToOpenText { get; init; }

    public required Node UpgradeArrow { get; init; }

    public void Refresh()
    {
        var type = CardWeaponType;
        // Only the switch between "on" and "off" objects depends on this; the texts below are
        // written in either state.
        SetActiveState(_kits.AllOpenedWeaponTypes.Contains(type));
        NameText.Text = _localization.Localize(type.ToLocalizationWeaponKey());
        // No space is added between the word and the number, so any gap has to come from the
        // translation.
        LevelLabel.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{_leveling.GetGlobalWeaponLevel(type)}";
        AttackText.Text = $"{_localization.Localize(Localization.MainUI.DMG)} {_workshop.GetCurrentLevelDamage(type)}";
        // The translation needs a {0} for the level: "Level {0}" with 5 gives "Level 5". A higher
        // placeholder such as {1} would throw a FormatException.
        LevelToOpenText.Text = string.Format(CultureInfo.InvariantCulture, _localization.Localize(Localization.Weapon.UNLOCK_AT), _kits.GetLevelToOpenWeapon(type));
        UpgradeArrow.SetActive(_leveling.CanUpgrade(type));
    }
}
