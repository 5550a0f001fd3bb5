using System.Globalization;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;

namespace Zorvel.Ui.PreLevel;

/// <summary>What an evolution brings: the level and the damage before it and after it.</summary>
public sealed class LvlUpDataView : Component
{
    [Inject] private readonly WeaponWorth _weaponWorth = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required Label CurrentLvlText { get; init; }

    public required Label NextLvlText { get; init; }

    public required Label CurrentDamageText { get; init; }

    public required Label NextDamageText { get; init; }

    public required IReadOnlyList<Image> Arrows { get; init; }

    public required (Color Current, Color Next) ActiveColors { get; init; }

    public required (Color Current, Color Next) InactiveColors { get; init; }

    /// <param name="state">False while the evolution is out of the player's reach.</param>
    public void UpdateUI(BlockWeapon weapon, bool state)
    {
        var (prefix, level) = (_localization.Localize(Localization.Menu.LEVEL), weapon.WeaponData.level);
        var damage = _weaponWorth.GetRealAttackPowerByWeapon(weapon);
        var nextDamage = Math.Max(_weaponWorth.GetNextLvlAttackPower(weapon), damage + 1);
        var (current, next) = state ? ActiveColors : InactiveColors;
        (CurrentLvlText.Text, CurrentLvlText.Color) = ($"{prefix}{level + 1}", current);
        (NextLvlText.Text, NextLvlText.Color) = ($"{prefix}{level + 2}", next);
        (CurrentDamageText.Text, CurrentDamageText.Color) = (damage.ToString(CultureInfo.InvariantCulture), current);
        (NextDamageText.Text, NextDamageText.Color) = (nextDamage.ToString(CultureInfo.InvariantCulture), next);
        foreach (var arrow in Arrows)
            arrow.Color = next;
    }
}
