using Zorvel.Config;

namespace Zorvel.Meta.Quests;

/// <inheritdoc/>
public sealed class DailyQuestConfigService(IConfigService config) : IDailyQuestConfigService
{
    public int AvailableAfterLevel => config.DailyQuestsParam.DailyQuestsAfterLevel;

    public int AvailableAfterStage => config.DailyQuestsParam.DailyQuestsAfterStage;

    public DailyQuestsConfig GetDailyQuestConfig() => config.DailyQuestsConfig;
}
