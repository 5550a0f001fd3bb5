using Zorvel.Progress.Models;

namespace Zorvel.Progress;

public sealed class BossProgress(World world) : MigratedSection<BossModel>(ProgressType.Boss, world), IBossProgress
{
    protected override ref bool IsMigration => ref Model.IsMigration;

    public int AdsWatchedCount
    {
        get => Model.AdsWatchedCount;
        set => Save(ref Model.AdsWatchedCount, value);
    }

    public int BossReceivedDamage
    {
        get => Model.BossReceivedDamage;
        set => Save(ref Model.BossReceivedDamage, value);
    }

    public DateTime LastClaimedKeyTime
    {
        get => Model.LastClaimedKeyTime;
        set => Save(ref Model.LastClaimedKeyTime, value);
    }

    protected override void MoveIn(OldSave old)
    {
        old.Drop("BossDamageRewardIndexKey");
        old.Drop("BossDamageKey");
        Model.LevelIndex = old.Number("BossLevelIndexKey") ?? Model.LevelIndex;
        Model.TotalCoinsEarnedInLevel = old.Number("TotalCoinsEarnedInLevelBoss") ?? Model.TotalCoinsEarnedInLevel;
        Model.MaxCoinsEarnedInLevel = old.Number("MaxCoinsEarnedInLevelBoss") ?? Model.MaxCoinsEarnedInLevel;
        Model.ResourceSpawnSpeedLevel = old.Number("ResourceSpawnSpeedLevelKeyBoss") ?? Model.ResourceSpawnSpeedLevel;
    }
}
