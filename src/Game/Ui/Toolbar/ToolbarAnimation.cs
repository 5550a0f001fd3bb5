namespace Zorvel.Ui.Toolbar;

/// <inheritdoc/>
public sealed class ToolbarAnimation : IToolbarAnimation
{
    public event Action<PageId>? OnPlayShake;

    public void PlayShake(PageId pageId) => OnPlayShake?.Invoke(pageId);
}
