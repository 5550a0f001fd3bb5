namespace Zorvel.Progress.Models;

/// <summary>How far the player has come in the boss mode.</summary>
public sealed class BossModel : IModelProgress
{
    public bool IsMigration;
    public int LevelIndex;
    public int AdsWatchedCount;
    public int BossReceivedDamage;
    public int MaxCoinsEarnedInLevel;
    public int TotalCoinsEarnedInLevel;
    public int ResourceSpawnSpeedLevel = 1;
    public DateTime LastClaimedKeyTime;
}
