using Zorvel.Config.Tables;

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

/// <summary>Whether coins for a tower are paid by share of its health or by damage points.</summary>
public enum TowerHealthDamageCalculationsType
{
    Percent = 0,
    Value = 1,
}

/// <summary>Coins for each lost share of a tower's health in one stage.</summary>
public sealed class TowerHealthForCoinsData
{
    public int StageIndex;
    public float HealthPercent;
    public int CoinsCount;
}

/// <summary>Reads the coins for enemy towers.</summary>
public sealed class SoftCurrencyTowerConverter(ISheetSource sheets)
    : ParameterConverter<SoftCurrencyTowerConfig>(sheets, "Soft currency tower config", SheetConst.GAME_ID, "coins-from-towers.csv", "147040154",
        nameof(SoftCurrencyTowerConfig.TowerHealthForCoins));
