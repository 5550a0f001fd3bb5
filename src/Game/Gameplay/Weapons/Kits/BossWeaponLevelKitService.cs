/*
 * Picks the boss mode's next kit by moving the kit index on until a kit has only kinds already
 * used and differs in content or order from the current one.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Ui.Roulette;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The kits of the boss mode: only of kinds that the player knows, and never the same twice in a row.</summary>
public sealed class BossWeaponLevelKitService(
    WeaponConfigList weaponConfigList, IConfigService configService,
    IWeaponProgress weaponProgress, IWeaponRoulette roulette, GeneralProgressService progressService)
    : BaseWeaponKitService(weaponConfigList, configService, weaponProgress, roulette, progressService, GameMode.Boss)
{
    private const int MostLaps = 3;

    protected override int LevelShowNumber => ProgressService.BossLevelShowNumber;

    protected override IReadOnlyList<WeaponType> GetNextKit()
    {
        var kit = base.GetNextKit();
        for (var laps = 0; !kit.All(AlreadyUsedTypes.Contains) || kit.SequenceEqual(CurrentLvlWeaponTypes); kit = base.GetNextKit())
        {
            if (++Kit.kitConfigIndex < KitsCount)
                continue;
            Kit.kitConfigIndex = 0;
            // A lap ends when the index returns to 0. The third return gives up with DefaultKit,
            // which is not tested against either condition; without this limit the search might
            // never end.
            if (++laps < MostLaps)
                continue;
            Log.Gameplay.Info("Break on 3 lap.");
            return DefaultKit;
        }
        return kit;
    }
}
