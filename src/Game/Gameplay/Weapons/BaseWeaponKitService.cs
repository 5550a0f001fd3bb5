/*
 * Deals weapon kits for two modes. Each mode has its own current kit, counter into the kits and
 * last roulette level, while the list of used types is common to both. TryWaitForWeaponRoulette
 * leads through WaitForWeaponRoulette to GiveOutNextKit, which asks GetNextKit for the types,
 * records and saves them, and only then are they shown. The boss service overrides GetNextKit to
 * skip kits, moving the same counter as it goes.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Shows the player the weapons of a new kit.</summary>
public interface IWeaponRoulette
{
    /// <summary>Ends when the player has confirmed them.</summary>
    Task Show(IReadOnlyList<WeaponConfig> kit);
}

/// <summary>Deals the weapons of one mode and keeps what is on sale.</summary>
public abstract class BaseWeaponKitService : IWeaponLevelKitService
{
    /// <summary>The first level with a roulette.</summary>
    private const int RouletteShowLevel = 2;

    /// <summary>When a kind opens that no kit deals.</summary>
    private const int LevelOfUndealtKinds = 10;

    /// <summary>
    /// Its length, three, is what IsComplete demands of a kit. A type's place in a kit must match
    /// its distance type as a number, since ChangeToNextWeapon writes by that index.
    /// </summary>
    private protected static readonly IReadOnlyList<WeaponType> DefaultKit =
        [WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun];

    private readonly WeaponConfigList _weaponConfigList;
    private readonly IConfigService _configService;
    private readonly IWeaponProgress _weaponProgress;
    private readonly IWeaponRoulette _roulette;
    private readonly WeaponKitStatic _staticData;
    private HashSet<WeaponType> _newTypesSinceLastGiveOut = [];

    private protected BaseWeaponKitService(
        WeaponConfigList weaponConfigList, IConfigService configService,
        IWeaponProgress weaponProgress, IWeaponRoulette roulette, GeneralProgressService progressService, GameMode gameMode)
    {
        _weaponConfigList = weaponConfigList;
        (_configService, _weaponProgress, _roulette) = (configService, weaponProgress, roulette);
        ProgressService = progressService;
        Kit = weaponProgress.Model.CurrentKit(gameMode);
        // One list for both modes. It and Kit must be set before the check below, because
        // ResetToDefault writes to both.
        _staticData = weaponProgress.Model.KitStatic;
        if (Kit.currentKit.Count == 0)
            ResetToDefault();
    }

    public event Action? OnWeaponListChanged;

    /// <summary>
    /// The live list: a swap changes it in place, but a new kit replaces it, so a kept reference
    /// can go stale.
    /// </summary>
    public IReadOnlyList<WeaponType> CurrentLvlWeaponTypes => Kit.currentKit;

    public IReadOnlyList<WeaponType> AlreadyUsedTypes => _staticData.alreadyUsedTypes;

    /// <summary>
    /// The comparison is strict: types of the first kit open at 2 but count from level 3, or sooner
    /// once used. The boss mode goes by this same level number.
    /// </summary>
    public IReadOnlyList<WeaponType> AllOpenedWeaponTypes =>
        [.. WeaponTypes.All.Where(type => GetLevelToOpenWeapon(type) < ProgressService.LevelShowNumber || AlreadyUsedTypes.Contains(type))];

    protected GeneralProgressService ProgressService { get; }

    protected WeaponKit Kit { get; }

    /// <summary>The number of the level that the mode plays.</summary>
    protected abstract int LevelShowNumber { get; }

    private protected int KitsCount => Config.Kits.Count + Config.PreparedKits.Count;

    private WeaponLevelKitConfig Config => _configService.WeaponLevelKitConfig;

    /// <summary>Once a level.</summary>
    private bool CanShowRoulette => LevelShowNumber >= RouletteShowLevel && LevelShowNumber != Kit.lastLevelRouletteShown;

    public WeaponType GetMaxDistantWeapon() =>
        Kit.currentKit
            .Where(static type => type.ToDistanceType() != WeaponDistanceType.close)
            .OrderByDescending(static type => type.ToDistanceType())
            .FirstOrDefault();

    public void SetNewWeaponKit(int index) => Kit.kitConfigIndex = index;

    public WeaponConfig ChangeToNextWeapon(WeaponConfig current)
    {
        var same = GetWeaponsOfDistance(current.DistanceType).ToList();
        // A config that is not found has index -1 and so leads to the first one. With three
        // configs, the last wraps round: (2 + 1) % 3 = 0.
        var next = same[(same.IndexOf(current) + 1) % same.Count];
        Kit.currentKit[(int)next.DistanceType] = next.WeaponType;
        SaveAndTell();
        return next;
    }

    public IReadOnlyList<WeaponConfig> GetWeaponsOfDistance(WeaponDistanceType distanceType) =>
        [.. _weaponConfigList.WeaponConfigs.Where(config => config.DistanceType == distanceType)];

    public Task TryWaitForWeaponRoulette(bool isFirstBlock) =>
        isFirstBlock && CanShowRoulette ? WaitForWeaponRoulette() : Task.CompletedTask;

    public Task WaitForWeaponRoulette()
    {
        // Noted before the give-out, so that its save holds the mark and the new kit together.
        Kit.lastLevelRouletteShown = LevelShowNumber;
        return _roulette.Show(GiveOutNextKit());
    }

    public bool IsNewType(WeaponType type) => _newTypesSinceLastGiveOut.Contains(type);

    public int GetLevelToOpenWeapon(WeaponType weaponType)
    {
        // Only Kits count here, not PreparedKits. A type first found at index 3 opens at 3 + 2 =
        // 5.
        var index = Config.Kits.FindIndex(kit => kit.WeaponTypes.Contains(weaponType));
        return index < 0 ? LevelOfUndealtKinds : index + RouletteShowLevel;
    }

    /// <summary>
    /// Once the roulette has run, the counter already points past the kit in play, so the current
    /// kit is returned instead.
    /// </summary>
    public IReadOnlyList<WeaponType> ResolveKitIndependentOfOpen() =>
        Kit.lastLevelRouletteShown == LevelShowNumber ? Kit.currentKit : KitAt(Kit.kitConfigIndex);

    /// <summary>The kit that the next roulette deals.</summary>
    protected virtual IReadOnlyList<WeaponType> GetNextKit() => KitAt(Kit.kitConfigIndex);

    /// <summary>Each kit once, then the prepared ones in turn. One that is not complete gives way to the default.</summary>
    private protected IReadOnlyList<WeaponType> KitAt(int index)
    {
        index = Math.Max(index, 0);
        var (kits, prepared) = (Config.Kits, Config.PreparedKits);
        if (index < kits.Count && IsComplete(kits[index]))
            return kits[index].WeaponTypes;
        // Reached past the last kit, or when the kit at the index is incomplete. The index is not
        // reduced by the number of kits: with five kits and three prepared ones, index 5 takes
        // prepared kit 5 % 3 = 2.
        return prepared.Count > 0 && IsComplete(prepared[index % prepared.Count])
            ? prepared[index % prepared.Count].WeaponTypes
            : DefaultKit;
    }

    private static bool IsComplete(WeaponLevelKitData kit) => kit.WeaponTypes.Count == DefaultKit.Count;

    private List<WeaponConfig> GiveOutNextKit()
    {
        // Copied, because ChangeToNextWeapon writes into this list and must not alter the
        // configured kit.
        Kit.currentKit = [.. GetNextKit()];
        // Must come before NoteUsedTypes, after which no type would count as new.
        _newTypesSinceLastGiveOut = [.. Kit.currentKit.Except(AlreadyUsedTypes)];
        NoteUsedTypes();
        // GetNextKit may have moved the counter itself; this steps past the kit that it chose.
        Kit.kitConfigIndex++;
        SaveAndTell();
        return Kit.currentKit.ConvertAll(_weaponConfigList.GetWeaponConfig);
    }

    private void ResetToDefault()
    {
        Kit.currentKit = [.. DefaultKit];
        NoteUsedTypes();
        _weaponProgress.SaveData(true);
    }

    private void NoteUsedTypes() => _staticData.alreadyUsedTypes.AddRange([.. Kit.currentKit.Except(AlreadyUsedTypes)]);

    private void SaveAndTell()
    {
        _weaponProgress.SaveData(true);
        OnWeaponListChanged?.Invoke();
    }
}

/// <summary>The kits of the classic mode.</summary>
public sealed class ClassicWeaponLevelKitService(
    WeaponConfigList weaponConfigList, IConfigService configService,
    IWeaponProgress weaponProgress, IWeaponRoulette roulette, GeneralProgressService progressService)
    : BaseWeaponKitService(weaponConfigList, configService, weaponProgress, roulette, progressService, GameMode.Classic)
{
    protected override int LevelShowNumber => ProgressService.LevelShowNumber;
}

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
        // Goes on while the kit holds an unused type or equals the current one in the same order.
        // Each continue reads the kit at the moved counter.
        for (var laps = 0; !kit.All(AlreadyUsedTypes.Contains) || kit.SequenceEqual(CurrentLvlWeaponTypes); kit = base.GetNextKit())
        {
            // With eight kits and the counter at 6, it tries 6 and 7, then all eight twice, and
            // gives up at the third wrap.
            if (++Kit.kitConfigIndex < KitsCount)
                continue;
            Kit.kitConfigIndex = 0;
            if (++laps < MostLaps)
                continue;
            Log.Gameplay.Info("Break on 3 lap.");
            return DefaultKit;
        }
        return kit;
    }
}
