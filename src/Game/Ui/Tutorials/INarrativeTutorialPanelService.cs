using Zorvel.Data;

namespace Zorvel.Ui.Tutorials;

/// <summary>Lets the narrator say something.</summary>
public interface INarrativeTutorialPanelService
{
    /// <summary>Ends when the player has read it.</summary>
    /// <param name="localizationKey">What he says.</param>
    /// <param name="blockState">Whether touches reach nothing else meanwhile.</param>
    Task ShowPanel(string localizationKey, TutorialState state, bool pauseGame, bool blockState, Action? onHide = null);
}
