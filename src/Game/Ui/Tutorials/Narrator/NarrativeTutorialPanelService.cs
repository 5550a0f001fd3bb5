using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Tutorials;

/// <summary>Lets the narrator say something by herself, over the darkened game.</summary>
public sealed class NarrativeTutorialPanelService(Container container, IPanelService panelService, IConfigService configService)
{
    private NarrativeTutorialPanel? _panel;

    public bool IsSpeaking => Exists(_panel) && _panel.IsShown;

    public bool IsNoticed => Exists(_panel) && _panel.IsNoticed;

    /// <summary>Ends when the player has tapped her away, and at once where she is switched off. It is cancelled when the mode ends.</summary>
    /// <param name="beside">A part of the world that she must not cover.</param>
    /// <param name="gap">Where presses beside her reach the game meanwhile; no others do.</param>
    public async Task ShowPanel(TutorialState state, bool pauseGame = false, Bounds? beside = null, RectNode? gap = null)
    {
        if (!configService.NarrativeTutorialEnabled)
            return;
        var panel = _panel = await panelService.GetPanel<NarrativeTutorialPanel>(PanelName.NarrativeTutorial, container);
        panel.Say(state, beside, closable: true);
        panel.BlockImage.Gap = gap;
        if (pauseGame)
            panel.GamePause.Take();
        await panel.World.Waits.While(() => panel.IsShown, panel.DestroyToken);
    }

    /// <summary>Sends her away, if she is there.</summary>
    public void TryHidePanel()
    {
        if (Exists(_panel))
            _panel.Hide();
    }
}
