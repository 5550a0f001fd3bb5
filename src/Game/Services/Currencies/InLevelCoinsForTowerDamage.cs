using Zorvel.Config;
using Zorvel.Framework.Logging;

namespace Zorvel.Services.Currencies;

/// <summary>Decides which hits on an enemy tower pay coins: as the tables say, for every share of its health or for every so many points of damage.</summary>
public sealed class InLevelCoinsForTowerDamage(IConfigService config)
{
    private readonly bool _isByShares = IsByShares(config.SoftCurrencyTowerConfig.TowerCalculationsType);
    private float _carried;

    /// <summary>How often the hit pays.</summary>
    /// <param name="stage">Counted from 0.</param>
    public int Resolve(float damage, float fullHealth, int stage)
    {
        var tower = config.SoftCurrencyTowerConfig;
        if (!_isByShares)
            return CarriedDamage.Take(ref _carried, damage, tower.RequiredEnemyTowerDamageToSpawnCoin);
        var rows = tower.TowerHealthForCoins;
        if (rows.Count == 0)
            return 1;
        // Stages past the end of the table pay like the last one in it.
        var row = rows.Where(row => row.StageIndex <= stage).MaxBy(row => row.StageIndex) ?? rows[0];
        return row.CoinsCount * CarriedDamage.Take(ref _carried, damage, fullHealth * row.HealthPercent);
    }

    /// <summary>Another enemy tower begins.</summary>
    public void Reset() => _carried = 0;

    private static bool IsByShares(TowerHealthDamageCalculationsType type)
    {
        if (!Enum.IsDefined(type))
            Log.Gameplay.Error("Cant parse soft currency type");
        return type == TowerHealthDamageCalculationsType.Percent;
    }
}

/// <summary>Gathers damage until it pays.</summary>
internal static class CarriedDamage
{
    /// <summary>Tells how often the threshold was passed; the rest stays for the next hits. A threshold of 0 never pays.</summary>
    public static int Take(ref float carried, float damage, float threshold)
    {
        carried += damage;
        var quotient = carried / threshold;
        if (!float.IsFinite(quotient) || quotient < 1)
            return 0;
        carried %= threshold;
        return (int)quotient;
    }
}
