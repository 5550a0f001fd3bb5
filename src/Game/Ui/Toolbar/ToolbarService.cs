namespace Zorvel.Ui.Toolbar;

/// <summary>What the bottom toolbar tells the rest of the game, and is told by it.</summary>
public sealed class ToolbarService
{
    /// <summary>The player has tapped a tab.</summary>
    public event Action? OnPageChanged;

    public event Action<PageId>? OnPlayShake;

    public void InvokePageChanged() => OnPageChanged?.Invoke();

    /// <summary>Draws the eye to a tab.</summary>
    public void PlayShake(PageId pageId) => OnPlayShake?.Invoke(pageId);
}
