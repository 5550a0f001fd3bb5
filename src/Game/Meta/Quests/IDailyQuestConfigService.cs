using Zorvel.Config;

namespace Zorvel.Meta.Quests;

/// <summary>When daily quests open, and which there are.</summary>
public interface IDailyQuestConfigService
{
    /// <summary>The number of the level in which they open.</summary>
    int AvailableAfterLevel { get; }

    /// <summary>The index of its stage that must be reached.</summary>
    int AvailableAfterStage { get; }

    DailyQuestsConfig GetDailyQuestConfig();
}
