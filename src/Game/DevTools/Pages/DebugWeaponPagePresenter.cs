using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;

namespace Zorvel.DevTools;

/// <summary>The levels that the weapon kinds have for good.</summary>
public sealed class DebugWeaponPagePresenter(IGameModesService modes, RunningLevel runningLevel, ConfigAssets config) : DebugPagePresenterBase
{
    private WeaponLevelingService? Leveling => modes.Find<WeaponLevelingService>();

    public override IEnumerable<DebugRow> Rows() => config.Weapons.WeaponConfigs.Select(static weapon => weapon.WeaponType).Select(type => new DebugRow(
        type.WeaponToString(),
        new DebugValue(() => $"{Leveling?.GetGlobalWeaponLevel(type)} of {Leveling?.GetMaxLevel(type)}"),
        new DebugButton("+1", () => Upgrade(type, 1)),
        new DebugButton("Max", () => Upgrade(type, int.MaxValue))));

    private void Upgrade(WeaponType type, int levels)
    {
        if (!runningLevel.IsOpen || Leveling is not { } leveling)
            return;
        for (; levels > 0 && !leveling.IsMaxLevel(type); levels--)
            leveling.UpgradeGlobalWeaponLevel(type);
        modes.Need<IWeaponInteractionSystem>().RefreshWeaponBaseAttackValue(type);
        modes.Need<WeaponDetailsCurrencyService>().ForceUpdate();
    }
}
