using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>How the coins dropped by enemies grow.</summary>
public sealed class SoftCurrencyEnemyConfig
{
    public float UpCoefForRegularEnemy;
    public int LockEnemyGoldProgressLevel;
}

/// <summary>Reads how the coins for enemies grow.</summary>
public sealed class SoftCurrencyEnemyConverter(ISheetSource sheets)
    : ParameterConverter<SoftCurrencyEnemyConfig>(sheets, "Soft currency enemy config", SheetConst.GAME_ID, "coins-from-enemies.csv", "1331373917");
