using Zorvel.Data;

namespace Zorvel.Ui.Toolbar;

/// <summary>A page of the home screen: when it can be opened, and what happens when it comes and goes.</summary>
public abstract class PageDefinition : UiComponent
{
    private const float FadeSeconds = 0.12f;

    public abstract PageId Id { get; }

    /// <summary>Of the page's content.</summary>
    public abstract CanvasGroup CanvasGroup { get; }

    /// <summary>Given to it before it is loaded.</summary>
    public ToolbarItemBehaviour Tab { get; internal set; } = null!;

    protected virtual bool IsLocked => false;

    /// <summary>Whether something waits for the player on it. Its tab says so while the page is neither open nor locked.</summary>
    protected virtual bool HasNews => false;

    /// <summary>Once, before it is first hidden or shown.</summary>
    public virtual void Load(Container container)
    {
    }

    /// <summary>Brings the padlock of its tab up to date, and the badge with it.</summary>
    public void UpdateButtonLockedState()
    {
        Tab.IsLocked = IsLocked;
        UpdateNotification();
    }

    public void UpdateNotification() => Tab.Notification.SetActive(!CanvasGroup.Interactable && !Tab.IsLocked && HasNews);

    public void Show(bool isForceShowed)
    {
        SetCanvasGroupState(true);
        PageShowLogic(isForceShowed);
        UpdateNotification();
    }

    public void Hide()
    {
        PageHideLogic();
        SetCanvasGroupState(false);
        UpdateNotification();
    }

    protected virtual void PageShowLogic(bool isForceShowed)
    {
    }

    protected virtual void PageHideLogic()
    {
    }

    private void SetCanvasGroupState(bool isActive)
    {
        CanvasGroup.Interactable = CanvasGroup.BlocksRayCasts = isActive;
        World.Tweens.Kill(CanvasGroup);
        CanvasGroup.TweenAlpha(isActive ? 1 : 0, FadeSeconds).InRealTime();
    }
}
