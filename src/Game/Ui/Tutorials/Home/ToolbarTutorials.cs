using Zorvel.Data;
using Zorvel.Modes;
using Zorvel.Modes.Boss;
using Zorvel.Services.Currencies;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Ui.Tutorials;

/// <summary>
/// The lessons that lead to a page by its tab, and go on there. Each is marked as given when it begins. They answer false if the
/// player left the lesson.
/// </summary>
public sealed class ToolbarTutorials(TutorialService tutorials, IZorvelRuntimeService runtime, BossKeysCurrencyService keys)
{
    public async Task<bool> TeachEvents()
    {
        var page = Page<EventPageDefinition>();
        if (page.Tab.IsLocked || keys.Amount <= 0 || tutorials.IsBossPageClicked || tutorials.IsBossModeButtonEnterClicked)
            return true;
        tutorials.IsBossPageClicked = true;
        if (!await LeadTo(page) || !await tutorials.Teach(new Lesson(page.PageController.BossModeView.PlayButton.Node) { Says = TutorialState.BossPlayClick }))
            return false;
        tutorials.EvoGlobalTutorialData.OnBossEntered();
        return true;
    }

    private Task<bool> LeadTo(PageDefinition page, TutorialState says = TutorialState.None) => tutorials.Teach(new Lesson(page.Tab.Node) { Says = says });

    private T Page<T>() where T : PageDefinition => ((ZorvelPreLevelPanel)runtime.PreLevelPanel!).GetPage<T>();
}
