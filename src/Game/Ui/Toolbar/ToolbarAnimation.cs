namespace Zorvel.Ui.Toolbar;

/// <summary>Draws the eye to the tabs of the bottom toolbar.</summary>
public sealed class ToolbarAnimation
{
    public event Action<PageId>? OnPlayShake;

    public void PlayShake(PageId pageId) => OnPlayShake?.Invoke(pageId);
}
