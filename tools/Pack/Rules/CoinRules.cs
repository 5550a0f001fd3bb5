/*
 * Checks that the coin tables cover the stages of the longest level and that the boss steps are
 * complete. Check builds the stage numbers from 0 upwards, compares them with the multipliers and
 * hands them to CheckTowers; CheckSteps then reads the float arrays of the boss config by
 * reflection.
 */
using Zorvel.Config;

namespace Zorvel.Pack.Rules;

internal static class CoinRules
{
    private const int EvolutionLevels = 7;
    private const int Rarities = 11;
    private const string Towers = "balance/coins-from-towers.csv";
    private const string Bosses = "balance/coins-from-bosses.csv";

    public static void Check(Configs configs, Complaints complaints)
    {
        var stages = Enumerable.Range(0, configs.StageCount()).ToList();
        foreach (var stage in stages.Except(configs.Get<SoftCurrencyMultiplyConfig>().StageRewards.Keys))
            complaints.Table("balance/coins-by-stage.csv", $"stage {stage} has no multiplier");
        CheckTowers(configs.Get<SoftCurrencyTowerConfig>(), stages, complaints);
        CheckSteps(configs.Get<SoftCurrencyBossConfig>(), complaints);
    }

    private static void CheckTowers(SoftCurrencyTowerConfig config, List<int> stages, Complaints complaints)
    {
        // The entries by stage are checked for the Percent calculation alone.
        if (config.TowerCalculationsType != TowerHealthDamageCalculationsType.Percent)
            return;
        var given = config.TowerHealthForCoins.ConvertAll(entry => entry.StageIndex);
        // With stages 0 to 2, the entries 0, 1, 1 and the entries 0, 2 are both reported. An entry
        // beyond the last stage is not.
        if (given.Distinct().Count() < given.Count || stages.Except(given).Any())
            complaints.Parameter(Towers, nameof(config.TowerHealthForCoins), $"each stage from 0 to {stages[^1]} needs one entry");
    }

    private static void CheckSteps(SoftCurrencyBossConfig config, Complaints complaints)
    {
        // A public float[] field added to the config is picked up here by itself and must have
        // EvolutionLevels values, unless its name is added to the exception below.
        foreach (var field in typeof(SoftCurrencyBossConfig).GetFields().Where(field => field.FieldType == typeof(float[])))
        {
            var wanted = field.Name is nameof(config.GunSteps) or nameof(config.GrenadeSteps) ? Rarities : EvolutionLevels;
            var steps = (float[])field.GetValue(config)!;
            if (steps.Length != wanted || steps.Any(step => step <= 0))
                complaints.Parameter(Bosses, field.Name, $"{wanted} values above 0 are needed");
        }
    }
}
