using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Pack.Rules;

internal static class AdaptiveRules
{
    private const string Stages = "balance/adaptive-stages.csv";

    public static void Check(Configs configs, Complaints complaints)
    {
        var adaptive = configs.Get<AdaptiveBalanceConfig>();
        complaints.OneEach(
            "balance/adaptive-weapons.csv",
            "Weapon",
            adaptive.BuildAdaptiveAtkConfig.AtkData.Select(row => row.WeaponType),
            Enum.GetValues<WeaponType>().Where(weapon => weapon != WeaponType.None));
        complaints.OneEach(
            "balance/adaptive-corrections.csv",
            "Place",
            adaptive.AdaptiveCorrectCoefConfig.AdaptiveCorrectCoefData.Select(row => row.CorrectPlaceType),
            Enum.GetValues<CorrectPlaceType>());
        if (adaptive.AdaptiveBalancePurchaseCoefConfig.AdaptiveBalancePurchaseCoefData.Count == 0)
            complaints.Table("balance/adaptive-purchases.csv", "at least one purchase is needed");
        CheckStages(configs, adaptive.StagesAdaptiveAtkConfig.StagesAdaptiveAtkData, complaints);
    }

    private static void CheckStages(Configs configs, List<StagesAdaptiveAtkData> stages, Complaints complaints)
    {
        complaints.CountUp(Stages, "Stages", stages.Select(row => row.Stage), 1);
        if (stages.Count < configs.StageCount())
            complaints.Table(Stages, $"levels have up to {configs.StageCount()} stages");

        var evolutions = configs.Get<WeaponParamConfig>().Data.Select(weapon => weapon.Number).ToHashSet();
        foreach (var (index, stage) in stages.Index())
        {
            if (!evolutions.Contains(stage.EvolutionNumber))
                complaints.Cell(Stages, index, "EvolutionNumber_1", $"weapon-evolutions.csv has no Level {stage.EvolutionNumber}");
        }
    }
}
