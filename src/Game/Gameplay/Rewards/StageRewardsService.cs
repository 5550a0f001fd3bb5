using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Levels;

namespace Zorvel.Gameplay.Rewards;

/// <summary>The rewards for the stages of the level being played. Each is paid once, in whatever attempt its stage was completed.</summary>
public sealed class StageRewardsService(
    RewardsCreator creator,
    IConfigService config,
    IBattleProgress battleProgress,
    RewardSequenceService sequence,
    ILevelStages stages)
{
    private List<StageRewardData>? _cachedStageData;

    /// <summary>Whether a completed stage is still to be paid.</summary>
    public bool IsChestOpen => Open.Count > 0;

    private List<StageRewardData> Open => _cachedStageData?.FindAll(static stage => stage is { CanClaim: true, IsClaimed: false }) ?? [];

    /// <summary>Claims what a won level pays; none if it pays nothing.</summary>
    public RewardData? GetTotalRewards(int levelNumber) => LevelEnd(Claim(), levelNumber)
        + (config.BossModeType == (int)BossModeType.InLevel ? GetBossRewards(levelNumber - 1, levelNumber) : null);

    /// <summary>All that the levels from one index up to another would pay; nothing is claimed.</summary>
    public RewardData? GetRewards(int startIndex, int endIndex) =>
        Sum(startIndex, endIndex, index => LevelEnd(sequence.GetRewardStage(index).Data, index + 1));

    /// <summary>The same for bosses.</summary>
    public RewardData? GetBossRewards(int startIndex, int endIndex) =>
        Sum(startIndex, endIndex, index => creator.CreateRewards(config.BossRewardsConfig.GetReward(index)));

    /// <summary>Claims what lost attempts have opened; none if they opened nothing.</summary>
    public RewardData? GetProcessRewards(int levelNumber)
    {
        var custom = sequence.GetRewardCustom(levelNumber);
        var replacing = custom?.RewardType == RewardType.Custom ? custom : null;
        return Finish(creator.CreateRewards(Replaced(Claim(), replacing)), levelNumber);
    }

    /// <summary>A level was built.</summary>
    public void Initialize() => _cachedStageData = LoadData();

    public void StartObserve() => stages.OnStageCompleted += OnStageCompleted;

    public void StopObserve() => stages.OnStageCompleted -= OnStageCompleted;

    /// <summary>Another level begins.</summary>
    public void Reset()
    {
        _cachedStageData = null;
        battleProgress.ClearStageRewardData();
    }

    /// <summary>Whether a reward still waits at a stage.</summary>
    public bool ContainsReward(int stageIndex)
    {
        if (!sequence.GetRewardStage().Data.Exists(data => data.Stage == stageIndex))
            return false;
        if (Find(stageIndex) is { } stage)
            return !stage.IsClaimed;
        Log.Config.Error(_cachedStageData == null ? "Cached stage data is null" : "Stage data is null");
        return false;
    }

    /// <summary>Whether the reward of a stage is not yet paid; true where there is none.</summary>
    public bool GetRewardState(int index) => Find(index) is not { IsClaimed: true };

    /// <summary>The table may have got another chest since the level was begun.</summary>
    private List<StageRewardData> LoadData() =>
        [.. (battleProgress.Model.StageRewardData ?? []).UnionBy(sequence.GetRewardStage().Data.Select(data => new StageRewardData { Stage = data.Stage }), data => data.Stage)];

    private void OnStageCompleted(int stage)
    {
        if (Find(stage) is { } data)
            data.CanClaim = true;
        Save();
    }

    private List<RewardStageData> Claim()
    {
        var open = Open;
        foreach (var stage in open)
            stage.IsClaimed = true;
        Save();
        return [.. open.Select(stage => sequence.GetRewardStage().Data.Find(data => data.Stage == stage.Stage)).OfType<RewardStageData>()];
    }

    private void Save() => battleProgress.SetStageRewardData(_cachedStageData ?? []);

    private StageRewardData? Find(int stage) => _cachedStageData?.Find(data => data.Stage == stage);

    /// <summary>A level's own rewards take the place of the usual ones at the stages that they name.</summary>
    private static List<RewardBase> Replaced(List<RewardStageData> claimed, RewardCustom? custom) =>
        [.. claimed.SelectMany(data => custom?.Data.Find(own => own.Stage == data.Stage)?.Rewards ?? data.Rewards)];

    private static List<RewardBase> Rewards(List<RewardStageData> claimed) => Replaced(claimed, null);

    private RewardData? Finish(RewardData? reward, int levelNumber)
    {
        reward?.CurrencyRewards.Add(new() { CurrencyType = CurrencyType.HardCurrency, Count = config.RewardLevelConfig.HardCurrencyCount });
        UpdateBalance(reward, levelNumber - 1);
        return reward;
    }

    /// <summary>Scales dust and designs; the rewards that come from the configuration stay as they are.</summary>
    private static void UpdateBalance(RewardData? rewardData, int levelIndex)
    {
        if (rewardData == null)
            return;
        rewardData.CurrencyRewards = [.. rewardData.CurrencyRewards.Select(reward =>
            reward.CurrencyType == CurrencyType.Dust
                ? new CurrencyReward { CurrencyType = CurrencyType.Dust, Count = CalculateCountBybBalance(reward.Count, levelIndex) }
                : reward)];
        rewardData.ItemDesignRewards = [.. rewardData.ItemDesignRewards.Select(reward =>
            new ItemDesignReward { StuffType = reward.StuffType, Count = CalculateCountBybBalance(reward.Count, levelIndex) })];
    }

    /// <summary>Rewards grow by a tenth with each level.</summary>
    private static int CalculateCountBybBalance(int count, int levelIndex) => (int)Math.Round((double)((levelIndex / 10f + 1) * count));

    private RewardData? LevelEnd(List<RewardStageData> stages, int levelNumber)
    {
        var custom = sequence.GetRewardCustom(levelNumber);
        var reward = custom is null or { RewardType: RewardType.Custom }
            ? creator.CreateRewards(Replaced(stages, custom))
            : creator.CreateRewards(Rewards(stages)) + creator.CreateRewards([.. custom.Data.SelectMany(data => data.Rewards)]);
        return Finish(reward, levelNumber);
    }

    private static RewardData? Sum(int startIndex, int endIndex, Func<int, RewardData?> rewardAt) =>
        Enumerable.Range(startIndex, Math.Max(0, endIndex - startIndex)).Aggregate(default(RewardData), (sum, index) => sum + rewardAt(index));
}
