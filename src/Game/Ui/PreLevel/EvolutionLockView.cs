using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Workshop;
using Zorvel.Services;
using Zorvel.Services.Icons;

namespace Zorvel.Ui.PreLevel;

/// <summary>Says what an evolution waits for: the kind's own level, which cannot be raised before the first level of the game is won.</summary>
public sealed class EvolutionLockView : Component
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IIconService _iconService = null!;
    [Inject] private readonly IGeneralProgressService _generalProgressService = null!;
    [Inject] private readonly WeaponLevelingService _weaponLevelingService = null!;

    /// <summary>The kind's detail, which levels cost.</summary>
    public required Image Chip { get; init; }

    public required Label Hint { get; init; }

    /// <summary>Seen when the player can pay for the kind's next level.</summary>
    public required Node ReadyMark { get; init; }

    public bool HasWorkshop => _generalProgressService.LevelShowNumber >= WeaponLevelingPageDefinition.OpeningLevel;

    /// <returns>False if the player lacks what the next level costs.</returns>
    public bool Show(WeaponType weaponType)
    {
        var canPay = _weaponLevelingService.CanUpgrade(weaponType);
        Chip.Sprite = _iconService.GetWeaponDetailIcon(weaponType);
        Hint.Text = HasWorkshop
            ? _localization.Localize(Localization.Inventory.LEVEL_UP)
            : $"{_localization.Localize(Localization.Weapon.UNLOCK_AT_LEVEL)} {WeaponLevelingPageDefinition.OpeningLevel}";
        ReadyMark.SetActive(HasWorkshop && canPay);
        return canPay || !HasWorkshop;
    }
}
