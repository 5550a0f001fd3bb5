using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Icons;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Ui.PreLevel;

/// <summary>Says what an evolution waits for: the kind's own level, which cannot be raised before the first level of the game is won.</summary>
public sealed class EvolutionLockView : Component
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IIconService _iconService = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;
    [Inject] private readonly WeaponLevelingService _weaponLevelingService = null!;
    [Inject] private readonly TutorialService _tutorials = null!;
    [Inject] private readonly RedirectUIService _redirectService = null!;

    /// <summary>The player has more or less of what the levels of the kinds cost.</summary>
    public event Action? OnBalanceUpdated
    {
        add => _weaponLevelingService.OnBalanceUpdated += value;
        remove => _weaponLevelingService.OnBalanceUpdated -= value;
    }

    /// <summary>The kind's detail, which levels cost.</summary>
    public required Image Chip { get; init; }

    public required Label Hint { get; init; }

    /// <summary>Seen when the player can pay for the kind's next level.</summary>
    public required Node ReadyMark { get; init; }

    public bool HasWorkshop => _generalProgressService.LevelShowNumber >= WeaponLevelingService.OpeningLevel;

    public bool IsLocked(WeaponData weapon) => !_weaponLevelingService.CanPassEvolution(weapon.level, weapon.weaponType);

    /// <summary>Whether the player lacks what the next level costs. Until he has been taught the way, it invites him all the same.</summary>
    public bool LooksOff(WeaponType weaponType) =>
        HasWorkshop && !_weaponLevelingService.CanUpgrade(weaponType) && _tutorials.IsWeaponEvoUpgradeClicked;

    /// <returns>False if it looks off.</returns>
    public bool Show(WeaponType weaponType)
    {
        Chip.Sprite = _iconService.GetWeaponDetailIcon(weaponType);
        Hint.Text = HasWorkshop
            ? _localization.Localize(Localization.Inventory.LEVEL_UP)
            : $"{_localization.Localize(Localization.Weapon.UNLOCK_AT_LEVEL)} {WeaponLevelingService.OpeningLevel}";
        ReadyMark.SetActive(HasWorkshop && _weaponLevelingService.CanUpgrade(weaponType));
        return !LooksOff(weaponType);
    }

    public void OpenWorkshop(WeaponType weaponType) =>
        _redirectService.RedirectToWeaponLevelingPopup(weaponType, _weaponLevelingService.CanUpgrade(weaponType)).Forget();
}
