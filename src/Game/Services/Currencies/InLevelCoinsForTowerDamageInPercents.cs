using Zorvel.Config;

namespace Zorvel.Services.Currencies;

/// <summary>Pays for every lost share of a tower's health.</summary>
public sealed class InLevelCoinsForTowerDamageInPercents(IConfigService config, ILevelStages stages, IStageTower tower)
    : IInLevelCoinsForTowerDamage
{
    private float _carried;

    public int Resolve(float damage)
    {
        var rows = config.SoftCurrencyTowerConfig.TowerHealthForCoins;
        if (rows.Count == 0)
            return 1;
        // Stages past the end of the table pay like the last one in it.
        var row = rows.Where(row => row.StageIndex <= stages.CurrentStageIndex).MaxBy(row => row.StageIndex) ?? rows[0];
        return row.CoinsCount * CarriedDamage.Take(ref _carried, damage, tower.CurrentFullHealth * row.HealthPercent);
    }

    public void Reset() => _carried = 0;
}
