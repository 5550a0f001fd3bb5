namespace Zorvel.Ui.Toolbar;

/// <summary>Tells that the player tapped a tab of the bottom toolbar.</summary>
public sealed class ToolbarHandler
{
    public event Action? OnPageChanged;

    public void InvokePageChanged() => OnPageChanged?.Invoke();
}
