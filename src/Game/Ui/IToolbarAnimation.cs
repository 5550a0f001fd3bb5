namespace Zorvel.Ui;

/// <summary>Draws the eye to the tabs of the bottom toolbar.</summary>
public interface IToolbarAnimation
{
    event Action<PageId>? OnPlayShake;

    void PlayShake(PageId pageId);
}
