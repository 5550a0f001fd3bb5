namespace Zorvel.Ui.Toolbar;

/// <inheritdoc/>
public sealed class ToolbarHandler : IToolbarHandler
{
    public event Action? OnPageChanged;

    public void InvokePageChanged() => OnPageChanged?.Invoke();
}
