/*
 * Leaves the choice of kits to BaseWeaponKitService and gives it GameMode.Classic and the level
 * number from LevelShowNumber, where the boss mode uses BossLevelShowNumber.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Ui.Roulette;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The kits of the classic mode.</summary>
public sealed class ClassicWeaponLevelKitService(
    WeaponConfigList weaponConfigList, IConfigService configService,
    IWeaponProgress weaponProgress, IWeaponRoulette roulette, GeneralProgressService progressService)
    : BaseWeaponKitService(weaponConfigList, configService, weaponProgress, roulette, progressService, GameMode.Classic)
{
    protected override int LevelShowNumber => ProgressService.LevelShowNumber;
}
