using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Tutorials;

/// <inheritdoc/>
public sealed class NarrativeTutorialPanelService(Container container, IPanelService panelService, IConfigService configService)
    : INarrativeTutorialPanelService
{
    private NarrativeTutorialPanel? _panel;

    public bool IsSpeaking => Exists(_panel) && _panel.IsShown;

    public async Task ShowPanel(TutorialState state, bool pauseGame, bool blockState, Bounds? beside)
    {
        if (!configService.NarrativeTutorialEnabled)
            return;
        var panel = _panel = await panelService.GetPanel<NarrativeTutorialPanel>(PanelName.NarrativeTutorial, container);
        panel.Say(state, beside, closable: true);
        panel.BlockImage.IsRayCastTarget = blockState;
        if (pauseGame)
            panel.GamePause.Take();
        await panel.World.Waits.While(() => panel.IsShown, panel.DestroyToken);
    }

    public void TryHidePanel()
    {
        if (Exists(_panel))
            _panel.Hide();
    }
}
