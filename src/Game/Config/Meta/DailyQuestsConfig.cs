using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The daily quests of every day.</summary>
public sealed class DailyQuestsConfig
{
    public List<DailyQuestData> Data = [];
}
