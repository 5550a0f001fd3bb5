using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Offers.EvolutionPack;

/// <summary>Reads from the player's tower what an evolution pack would be good for.</summary>
public sealed class EvoWeaponService(
    IZorvelRuntimeService runtimeService, IWeaponLevelKitService kits, WeaponWorth weaponWorth, WeaponConfigService weaponConfigs,
    WeaponLevelingService leveling, TowerBlocksService towerBlocks, IBlocksInteractionSystem blocks)
{
    private const int Stages = 5;

    private List<Block> Blocks => runtimeService.Level.Tower.Blocks.List;

    /// <summary>The medium or far weapon of the level's kit that he relies on most; none if the kit has neither.</summary>
    /// <remarks>Five criteria have a vote each, unless two kinds share their top. Among equals a medium weapon wins.</remarks>
    public WeaponType ResolveWeaponForEvolutionPack()
    {
        var candidates = kits.ResolveKitIndependentOfOpen().Distinct().Where(static type => type.ToDistanceType() != WeaponDistanceType.close).ToList();
        Func<WeaponType, long>[] criteria =
        [
            type => OnTower(type).Sum(TotalGoldSpent),
            type => OnTower(type).Count(),
            type => OnTower(type).Sum(static weapon => weapon.level),
            type => OnTower(type).Select(static weapon => weapon.level).DefaultIfEmpty().Max(),
            type => leveling.GetGlobalWeaponLevel(type),
        ];
        var votes = criteria.Select(criterion => candidates.GroupBy(criterion).MaxBy(static equals => equals.Key))
            .Where(static top => top?.Count() == 1).Select(static top => top!.Single()).ToList();
        return (votes.Count > 0 ? votes : candidates).CountBy(static type => type)
            .OrderByDescending(static tally => (tally.Value, tally.Key.ToDistanceType() == WeaponDistanceType.medium))
            .Select(static tally => tally.Key).FirstOrDefault(WeaponType.None);
    }

    /// <summary>Whether the tower is full, one of its blocks at its best, and no weapon's next evolution open.</summary>
    public bool IsMaxBuildForActivateEvolutionPack() =>
        towerBlocks.IsMaxBlocksCount && !Blocks.TrueForAll(blocks.CanUpgradeBlock)
        && Blocks.TrueForAll(block => block.BlockData.weaponData is { } weapon && !leveling.CanPassEvolution(weapon.level, weapon.weaponType));

    private IEnumerable<WeaponData> OnTower(WeaponType type) =>
        Blocks.Select(static block => block.BlockData.weaponData).OfType<WeaponData>().Where(weapon => weapon.weaponType == type);

    private long TotalGoldSpent(WeaponData weapon)
    {
        long spent = weaponConfigs.GetWeaponPrice(weapon.weaponType);
        for (var level = 0; level <= weapon.level; level++)
        {
            var (prices, isPassed) = (weaponConfigs.GetWeaponUpgradePriceConfig(weapon.weaponType, level), level < weapon.level);
            spent += isPassed ? prices.EvolutionPrice : 0;
            for (var stage = 0; stage < (isPassed ? Stages : weapon.stage); stage++)
                spent += weaponWorth.SoftPriceForOpenNextLevel(prices.StartPrice, prices.UpgradeCoef, stage);
        }
        return spent;
    }
}
