namespace Zorvel.Ui.Toolbar;

/// <summary>A page of the home screen: when it can be opened, and what happens when it comes and goes.</summary>
public abstract class PageDefinition : UiComponent
{
    private const float FadeSeconds = 0.12f;

    public abstract PageId Id { get; }

    /// <summary>Of the page's content.</summary>
    public abstract CanvasGroup CanvasGroup { get; }

    /// <summary>Builds the content, once.</summary>
    public virtual void Load(Container container)
    {
    }

    /// <summary>Brings the padlock of the page's tab up to date.</summary>
    public abstract void UpdateButtonLockedState();

    public void SetCanvasGroupState(bool isActive)
    {
        CanvasGroup.Interactable = CanvasGroup.BlocksRayCasts = isActive;
        World.Tweens.Kill(CanvasGroup);
        CanvasGroup.TweenAlpha(isActive ? 1 : 0, FadeSeconds).InRealTime();
    }

    public void Show(bool isForceShowed)
    {
        SetCanvasGroupState(true);
        PageShowLogic(isForceShowed);
    }

    public void Hide()
    {
        PageHideLogic();
        SetCanvasGroupState(false);
    }

    protected virtual void PageShowLogic(bool isForceShowed)
    {
    }

    protected virtual void PageHideLogic()
    {
    }
}
