using Zorvel.Config;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.DevTools;

/// <summary>Towers at a click.</summary>
public sealed class DebugTowerPagePresenter(TowerTools tower, ConfigAssets config) : DebugPagePresenterBase
{
    public override IEnumerable<DebugRow> Rows() =>
    [
        new("Tower", new DebugButton("Clear", tower.ResetTower), new DebugButton("Reroll", tower.RerollTower)),
        .. config.Weapons.WeaponConfigs.Select(weapon => new DebugRow(
            weapon.WeaponType.WeaponToString(),
            new DebugButton("On a new block", () => tower.AddWeapon(weapon.WeaponType)),
            new DebugButton("Six at their best", () => tower.AddMaxTower(weapon.WeaponType)))),
    ];
}
