using Zorvel.Config;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Meta.Quests;

/// <summary>Binds what drives the daily quests in the classic mode, if the game has them.</summary>
public sealed class DailyQuestsInstallers(IConfigService config) : IInstaller
{
    /// <summary>What outlives the modes.</summary>
    public static void BindApplication(Container container)
    {
        container.Bind<DailyQuestService>();
        container.Bind<DailyQuestGlobalScoreService>().Eager();
    }

    public void InstallBindings(Container container)
    {
        container.Bind<DailyQuestTutorial>();
        if (!config.DailyQuestEnabled)
            return;
        container.Bind<DailyQuestScoreService>();
        container.Bind<DailyQuestController>();
        container.Bind<DailyQuestRewardController>();
    }
}
