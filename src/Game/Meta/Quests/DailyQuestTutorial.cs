using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Meta.Quests;

/// <summary>Shows the quests to the player, once. The narrator does so as soon as there are any; without her a hand points at the first reward.</summary>
public sealed class DailyQuestTutorial(IConfigService config, TutorialService tutorials, DailyQuestService quests, IPanelService panelService)
{
    private bool IsDue =>
        config.DailyQuestEnabled && !tutorials.IsDailyQuestTutorialCompleted && quests.IsQuestsAvailable
        && (config.NarrativeTutorialEnabled || quests.CanClaim);

    /// <returns>False if the player has left it.</returns>
    public async Task<bool> TryStartTutorial()
    {
        if (!IsDue)
            return true;
        var panel = await panelService.GetPanel<DailyQuestPanel>(PanelName.DailyQuest);
        panel.FinishAnimation();
        if (!tutorials.CanTeach(panel.Body))
            return true;
        tutorials.IsDailyQuestTutorialCompleted = true;
        Node[] buttons = panel.CanClaim ? [panel.ClaimButton.Node, panel.Body] : [panel.Body];
        return await tutorials.Teach(new Lesson(panel.Body, buttons) { Says = TutorialState.DailyQuest, BubbleTap = BubbleTap.EndsLesson });
    }
}
