using Zorvel.Progress;
using Zorvel.Services.Levels;

namespace Zorvel.Services;

/// <summary>The one place where the level counters are read and moved.</summary>
public sealed class GeneralProgressService(
    LevelSequenceService levelSequenceService, IBattleProgress battleProgress, IBossProgress bossProgress)
{
    // Asked for when first needed: the configuration arrives after the services exist.
    private readonly Lazy<(int Classic, int Boss)> _levels = new(() =>
    {
        var sequence = levelSequenceService.Current();
        return (sequence.LevelClassicCount, sequence.LevelBossCount);
    });

    /// <summary>Raised with the new index.</summary>
    public event Action<int>? OnLevelUpdate;

    public event Action? OnBossLevelUpdate;

    public int LevelsCount => _levels.Value.Classic;

    /// <summary>The won levels, without starting over.</summary>
    public int LevelGlobalIndex => battleProgress.Model.LevelIndex;

    /// <summary>The place of the level being played in the level sequence, which starts over past its end. Set it to the number of won levels; that saves nothing by itself.</summary>
    public int LevelIndex
    {
        get => Looped(LevelGlobalIndex, LevelsCount);
        set
        {
            battleProgress.Model.LevelIndex = Math.Max(value, 0);
            OnLevelUpdate?.Invoke(LevelGlobalIndex);
        }
    }

    /// <summary>The number that players see.</summary>
    public int LevelShowNumber
    {
        get => battleProgress.Model.LevelShowNumber;
        set => battleProgress.SetLevelShowNumber(value);
    }

    /// <summary>The furthest stage ever reached, counted over all levels.</summary>
    public int MaxReachedLogicalStage
    {
        get => battleProgress.Model.GeneralProgressData.maxReachedLogicalStage;
        set => Save(ref battleProgress.Model.GeneralProgressData.maxReachedLogicalStage, value);
    }

    /// <summary>The lost attempts at the level being played.</summary>
    public int PlayerDeathCount
    {
        get => battleProgress.Model.MaxDeathLevelCount;
        set => Save(ref battleProgress.Model.MaxDeathLevelCount, value);
    }

    /// <summary>The won boss levels, without starting over.</summary>
    public int BossLevelGlobalIndex => bossProgress.Model.LevelIndex;

    public int BossLevelIndex
    {
        get => Looped(BossLevelGlobalIndex, _levels.Value.Boss);
        set
        {
            bossProgress.Model.LevelIndex = Math.Max(value, 0);
            bossProgress.SaveData(true);
            OnBossLevelUpdate?.Invoke();
        }
    }

    public int BossLevelShowNumber => BossLevelGlobalIndex + 1;

    public bool WasAnyBossPassed => BossLevelGlobalIndex > 0;

    /// <summary>The stages of all won levels.</summary>
    private int PassedStagesPersistent
    {
        get => battleProgress.Model.GeneralProgressData.passedLogicalStagesPersistent;
        set => Save(ref battleProgress.Model.GeneralProgressData.passedLogicalStagesPersistent, value);
    }

    public void UpdatePassedStages(int stagesPassed) => PassedStagesPersistent += stagesPassed;

    public void UpdateMaxReachedLogicalStage(int stageIndex)
    {
        var reached = stageIndex + PassedStagesPersistent;
        if (MaxReachedLogicalStage < reached)
            MaxReachedLogicalStage = reached;
    }

    private void Save(ref int field, int value)
    {
        field = value;
        battleProgress.SaveData(true);
    }

    private static int Looped(int index, int count) => Math.Max(count == 0 ? index : index % count, 0);
}
