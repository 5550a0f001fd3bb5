using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Services.Icons;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Finds the milestones among the levels of a weapon kind.</summary>
public sealed class WeaponLevelingTreeCreator(WeaponLevelingService leveling, IIconService iconService, IBuffService buffService)
{
    /// <summary>A level that is both kinds of milestone shows its evolution.</summary>
    public List<WeaponLevelingTreeViewData> GetLevelingTreeData(WeaponType weaponType)
    {
        var current = leveling.GetGlobalWeaponLevel(weaponType);
        return
        [
            .. from step in Steps(weaponType)
               let gain = step.Row.levelGainData
               let buff = gain.buffGainData.buffType
               where step.IsEvolution || buff != BuffType.none
               let icon = step.IsEvolution
                   ? iconService.GetWeaponLevelingTreeSpriteByIndex(weaponType, gain.openedEvolution - 1)
                   : buffService.GetBuffIcon(weaponType, buff)
               select new WeaponLevelingTreeViewData(
                   icon, step.IsEvolution, buff == BuffType.damage, step.Row.level, step.Row.localization, IsClosed: current < step.Row.level),
        ];
    }

    /// <summary>Every price up to the level that opens the next evolution, or up to the last one if none does.</summary>
    /// <param name="nextEvolutionIndex">Counted from 0; one past the last evolution if none is left.</param>
    public List<LevelingPriceData> CalculateRequiredForNextEvolution(WeaponType weaponType, out int nextEvolutionIndex)
    {
        var current = leveling.GetCurrentWeaponLevelingData(weaponType)!;
        nextEvolutionIndex = current.levelGainData.openedEvolution;
        List<LevelingPriceData> prices = [];
        foreach (var (row, isEvolution) in Steps(weaponType).Where(step => step.Row.level > current.level))
        {
            prices.AddRange(row.prices);
            if (!isEvolution)
                continue;
            nextEvolutionIndex = row.levelGainData.openedEvolution - 1;
            break;
        }
        return prices;
    }

    private IEnumerable<(WeaponLevelingData Row, bool IsEvolution)> Steps(WeaponType weaponType)
    {
        var rows = leveling.GlobalLevelingConfig.GetWeaponLevelingData(weaponType) ?? [];
        return rows.Select((row, i) => (row, rows[Math.Max(i - 1, 0)].levelGainData.openedEvolution < row.levelGainData.openedEvolution));
    }
}

/// <summary>A level of a weapon kind that opens an evolution or improves a buff.</summary>
/// <param name="IsDamage">Whether the buff that it improves is the one for more damage.</param>
/// <param name="IsClosed">Whether the kind has yet to reach it.</param>
public readonly record struct WeaponLevelingTreeViewData(
    Sprite? Icon, bool IsEvolution, bool IsDamage, int UnlockLevel, string? LocalizationKey, bool IsClosed);
