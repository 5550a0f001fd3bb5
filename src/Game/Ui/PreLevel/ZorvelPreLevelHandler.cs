namespace Zorvel.Ui.PreLevel;

/// <summary>Tells other parts of the game when the home screen comes and goes.</summary>
public sealed class ZorvelPreLevelHandler
{
    public event Action? OnPanelShow;

    public void InvokePanelShow() => OnPanelShow?.Invoke();
}
