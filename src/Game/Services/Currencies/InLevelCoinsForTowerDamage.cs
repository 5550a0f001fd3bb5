using Zorvel.Config;

namespace Zorvel.Services.Currencies;

/// <summary>Pays for every so many points of damage.</summary>
public sealed class InLevelCoinsForTowerDamage(IConfigService config) : IInLevelCoinsForTowerDamage
{
    private float _carried;

    public int Resolve(float damage) =>
        CarriedDamage.Take(ref _carried, damage, config.SoftCurrencyTowerConfig.RequiredEnemyTowerDamageToSpawnCoin);

    public void Reset() => _carried = 0;
}
