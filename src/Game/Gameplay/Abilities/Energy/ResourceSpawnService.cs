using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Gameplay.Abilities.Energy;

/// <summary>How fast the battle energy of a mode comes in, and what the player has paid for that in the running level.</summary>
public sealed class ResourceSpawnService(GameMode gameMode, IBattleProgress battleProgress, IBossProgress bossProgress)
{
    public event Action? OnResourceLevelUpdated;

    /// <summary>Saved, and each mode has its own.</summary>
    public int ResourceRefillLevel
    {
        get => gameMode.Choose(battleProgress.Model.ResourceSpawnSpeedLevel, bossProgress.Model.ResourceSpawnSpeedLevel);
        set
        {
            if (gameMode == GameMode.Boss)
            {
                bossProgress.Model.ResourceSpawnSpeedLevel = value;
                bossProgress.SaveData(true);
            }
            else
            {
                battleProgress.Model.ResourceSpawnSpeedLevel = value;
                battleProgress.SaveData(true);
            }
            OnResourceLevelUpdated?.Invoke();
        }
    }

    /// <summary>In coins, since the level began.</summary>
    public long MoneySpendForUpgrade { get; private set; }

    public void UpgradeSpeed() => ResourceRefillLevel++;

    public void AddCost(long money) => MoneySpendForUpgrade += money;

    /// <summary>Another level begins.</summary>
    public void ResetLevel()
    {
        ResourceRefillLevel = 1;
        MoneySpendForUpgrade = 0;
    }
}
