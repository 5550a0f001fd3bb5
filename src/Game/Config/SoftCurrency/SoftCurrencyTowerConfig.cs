/*
 * Carries the numbers for tower coins; unless set, the calculation type is Percent, its zero
 * member, and the health list is empty.
 */
namespace Zorvel.Config;

/// <summary>The coins earned from enemy towers.</summary>
public sealed class SoftCurrencyTowerConfig
{
    public TowerHealthDamageCalculationsType TowerCalculationsType;
    public int RequiredEnemyTowerDamageToSpawnCoin;
    public int CoinsAmountForPassEnemyTowerDamage;
    public int RewardForDestroyEnemyTower;
    public List<TowerHealthForCoinsData> TowerHealthForCoins = [];
    public float UpCoefForRegularTower;
    public int LockTowerGoldProgressLevel;
}
