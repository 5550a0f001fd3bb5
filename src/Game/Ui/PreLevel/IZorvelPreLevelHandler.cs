namespace Zorvel.Ui.PreLevel;

/// <summary>Tells other parts of the game when the home screen comes and goes.</summary>
public interface IZorvelPreLevelHandler
{
    event Action? OnPanelShow;

    event Action? OnPanelHide;

    void InvokePanelShow();

    void InvokePanelHide();
}
