using Zorvel.Data;

namespace Zorvel.Ui.Tutorials;

/// <summary>Lets the narrator say something by herself, over the darkened game.</summary>
public interface INarrativeTutorialPanelService
{
    bool IsSpeaking { get; }

    /// <summary>Ends when the player has tapped her away, and at once where she is switched off. It is cancelled when the mode ends.</summary>
    /// <param name="blockState">Whether taps beside her reach nothing else meanwhile.</param>
    /// <param name="beside">A part of the world that she must not cover.</param>
    Task ShowPanel(TutorialState state, bool pauseGame = false, bool blockState = true, Bounds? beside = null);

    /// <summary>Sends her away, if she is there.</summary>
    void TryHidePanel();
}
