namespace Zorvel.Ui.PreLevel;

/// <inheritdoc/>
public sealed class ZorvelPreLevelHandler : IZorvelPreLevelHandler
{
    public event Action? OnPanelShow;

    public event Action? OnPanelHide;

    public void InvokePanelShow() => OnPanelShow?.Invoke();

    public void InvokePanelHide() => OnPanelHide?.Invoke();
}
