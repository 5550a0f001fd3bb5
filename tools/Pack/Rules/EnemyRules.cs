/*
 * Checks that enemies have usable strength and that the tables scaling them by level and stage are
 * whole. Check tests the kinds first, then sends the growth config to CheckGrowth and the stage
 * factors to CheckStages, and last tests the tower health. CheckGrowth runs health and attack
 * through the same CheckSegments.
 */
using Zorvel.Config;

namespace Zorvel.Pack.Rules;

internal static class EnemyRules
{
    private const string Kinds = "enemies/kinds.csv";
    private const string Growth = "balance/enemy-growth.csv";
    private const string StageHealth = "balance/enemy-stage-health.csv";

    public static void Check(Configs configs, Complaints complaints)
    {
        foreach (var (index, enemy) in configs.Get<ConfigAssets>().Enemies.Index())
        {
            // The pattern also fails when EnemyParameters is null, so a kind without parameters is
            // reported too. One complaint covers all three numbers.
            if (enemy.EnemyParameters is not { BaseHealth: > 0, BaseAttack: > 0, HighestSpeedLimit: > 0 })
                complaints.Cell(Kinds, index, "KIND", $"{enemy.Name} needs health, attack and speed");
        }

        CheckGrowth(configs.Get<EnemyEvoCoefsConfig>(), complaints);
        CheckStages(configs.Get<EnemyStageHpCoefConfig>().Elements, complaints);
        // A HealthUpCoef of exactly 1 passes, as it keeps the health level; anything below would
        // make it shrink.
        if (configs.Get<EnemyBaseHpConfig>() is not { StartHealth: > 0, HealthUpCoef: >= 1, LockTowerHealthLevel: > 0 })
            complaints.Table("balance/enemy-tower-health.csv", "enemy towers need health that doesn't shrink");
    }

    private static void CheckGrowth(EnemyEvoCoefsConfig growth, Complaints complaints)
    {
        // The segments of health and attack have different types, so each list is reduced to its
        // start levels before the shared check.
        CheckSegments(
            nameof(growth.HealthChangeCoef),
            growth.ChangeHealthFormulaLevel,
            growth.HealthChangeCoef.ConvertAll(segment => segment.changeHealthCoefLevel),
            complaints);
        CheckSegments(
            nameof(growth.AttackChangeCoef),
            growth.ChangeAttackFormulaLevel,
            growth.AttackChangeCoef.ConvertAll(segment => segment.changeAttackCoefLevel),
            complaints);
    }

    private static void CheckSegments(string name, int changeLevel, List<int> starts, Complaints complaints)
    {
        // Levels between changeLevel and the first start would have no segment. With a changeLevel
        // of 10, a first start of 10 passes and 11 is reported.
        if (starts.Count == 0 || starts[0] > changeLevel)
            complaints.Parameter(Growth, name, $"the first segment must start at level {changeLevel} or before");
        // Each start is compared with the next one and must be smaller, so 10, 20, 20 is reported
        // for its equal pair. A list with one start has no pairs and passes.
        if (starts.Zip(starts.Skip(1)).Any(pair => pair.First >= pair.Second))
            complaints.Parameter(Growth, name, "segments must stand in the order of their levels");
    }

    private static void CheckStages(List<EnemyStageHpElement> levels, Complaints complaints)
    {
        complaints.CountUp(StageHealth, "Level", levels.Select(level => level.Level), 1);
        foreach (var (index, level) in levels.Index())
        {
            EnemyStageData[] stages = [level.Stage_1, level.Stage_2, level.Stage_3, level.Stage_4, level.Stage_5];
            // One bad factor in any of the five stages marks the row, and the row gets one
            // complaint however many are bad.
            if (stages.Any(stage => !IsComplete(stage)))
                complaints.Cell(StageHealth, index, "Level", "every factor must be above 0");
        }
    }

    private static bool IsComplete(EnemyStageData stage) => stage is
    {
        SmallMobCoef: > 0,
        SmallRangedMobCoef: > 0,
        BigMobCoef: > 0,
        EliteMobCoef: > 0,
        FlyingMobCoef: > 0,
        EliteFlyingMobCoef: > 0,
        TowerHpCoef: > 0,
    };
}
