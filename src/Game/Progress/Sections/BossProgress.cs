/*
 * Keeps the boss mode's progress in BossModel and offers three of its values as properties of
 * BossProgress, whose setters save. The other fields are reached through Model, and a change made
 * there must be followed by a save of the section. MoveIn fills the model from an older save's
 * keys.
 */
namespace Zorvel.Progress;

/// <summary>The saved state of the boss mode. Every change through a property is saved.</summary>
public interface IBossProgress : IPersistent
{
    BossModel Model { get; }
    int AdsWatchedCount { get; set; }
    int BossReceivedDamage { get; set; }
    DateTime LastClaimedKeyTime { get; set; }
}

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

public sealed class BossProgress(World world) : MigratedSection<BossModel>(ProgressType.Boss, world), IBossProgress
{
    protected override ref bool IsMigration => ref Model.IsMigration;

    public int AdsWatchedCount
    {
        get => Model.AdsWatchedCount;
        // Save needs a reference to the field itself, which is why the model has fields and not
        // properties.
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
        // StoredMoments goes past this setter: it moves the field back by reference and then calls
        // SaveData itself, once and only if something moved.
        set => Save(ref Model.LastClaimedKeyTime, value);
    }

    protected override void MoveIn(OldSave old)
    {
        // These two old values are dropped without being read into the model, so
        // BossReceivedDamage is not carried over from the old damage key.
        old.Drop("BossDamageRewardIndexKey");
        old.Drop("BossDamageKey");
        // Null from the old save leaves the model's value, so a missing speed level stays at its
        // initial 1 while a stored 3 becomes 3.
        Model.LevelIndex = old.Number("BossLevelIndexKey") ?? Model.LevelIndex;
        Model.TotalCoinsEarnedInLevel = old.Number("TotalCoinsEarnedInLevelBoss") ?? Model.TotalCoinsEarnedInLevel;
        Model.MaxCoinsEarnedInLevel = old.Number("MaxCoinsEarnedInLevelBoss") ?? Model.MaxCoinsEarnedInLevel;
        Model.ResourceSpawnSpeedLevel = old.Number("ResourceSpawnSpeedLevelKeyBoss") ?? Model.ResourceSpawnSpeedLevel;
    }
}
