namespace Zorvel.Framework.Ui;

/// <summary>
/// An element of the interface that fades in and out with the canvas group of its node, in real time. Shown, it can
/// be used unless it is locked; while it fades in it already keeps presses from what lies behind.
/// </summary>
public abstract class BaseUIItem : UiComponent
{
    private CanvasGroup? _canvasGroup;
    private bool _isShown = true;
    private bool _isFadedIn = true;

    /// <summary>Seconds of the fade-in.</summary>
    public float ShowDuration { get; set; }

    /// <summary>Seconds of the fade-out.</summary>
    public float HideDuration { get; set; }

    /// <summary>Seconds before a fade-in begins; a fade-out never waits.</summary>
    public float Delay { get; set; }

    /// <summary>Whether <see cref="BumpScaleTarget"/> swells when the item comes.</summary>
    public bool BumpScale { get; set; }

    public Node? BumpScaleTarget { get; set; }

    /// <summary>The one on the node; an item without one gets it.</summary>
    public CanvasGroup CanvasGroup => _canvasGroup ??= Get<CanvasGroup>() ?? Node.Add<CanvasGroup>();

    /// <summary>From the beginning of a fade-in to that of a fade-out.</summary>
    public bool IsShown
    {
        get
        {
            Init();
            return _isShown;
        }
    }

    /// <summary>Keeps the item from being used, whatever its fades do meanwhile.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            Init();
            field = value;
            ApplyState();
        }
    }

    /// <summary>Whether presses end at the item while it is locked, or reach what lies behind.</summary>
    protected virtual bool CatchesWhileLocked => true;

    protected bool IsInit { get; private set; }

    /// <param name="callback">Called when the item is fully shown, unless something else happens to it before.</param>
    public virtual void Show(Action? callback = null) => Fade(true, callback);

    /// <param name="callback">Called when the item is fully hidden, unless something else happens to it before.</param>
    public virtual void Hide(Action? callback = null) => Fade(false, callback);

    /// <summary>Ends with the fade, also when another one takes its place.</summary>
    public virtual async Task ShowAsync() => await Fade(true);

    /// <inheritdoc cref="ShowAsync"/>
    public async Task HideAsync() => await Fade(false);

    public void ShowImmediately()
    {
        Init();
        World.Tweens.Kill(CanvasGroup);
        SetCanvasGroupState(true);
    }

    public void HideImmediately()
    {
        if (!IsInit)
            return;
        World.Tweens.Kill(CanvasGroup);
        OnHiding();
        SetCanvasGroupState(false);
    }

    /// <summary>Once, when the item is created or first used, whichever comes first.</summary>
    protected virtual void OnAwake()
    {
    }

    /// <summary>Each time the item is fully shown.</summary>
    protected virtual void OnShown()
    {
    }

    /// <summary>Each time the item is told to hide.</summary>
    protected virtual void OnHiding()
    {
    }

    protected sealed override void OnCreate() => Init();

    protected void Init()
    {
        if (IsInit)
            return;
        IsInit = true;
        if (Get<CanvasGroup>() is { } group)
            (_isShown, _isFadedIn) = (group.BlocksRayCasts, group.Interactable);
        OnAwake();
    }

    /// <returns>The running fade, or none if it took no time.</returns>
    protected Tween? Fade(bool state, Action? callback = null)
    {
        Init();
        _isShown = state;
        _isFadedIn &= state;
        ApplyState();
        if (!state)
            OnHiding();
        var delay = state ? Delay : 0;
        var duration = state ? ShowDuration : HideDuration;
        World.Tweens.Kill(CanvasGroup);
        if (state && BumpScale)
            UITools.BumpScale(BumpScaleTarget, delay);
        if (duration > 0 || delay > 0)
            return CanvasGroup.TweenAlpha(state ? 1 : 0, duration).After(delay).InRealTime()
                .OnDone(() => SetCanvasGroupState(state, callback));
        SetCanvasGroupState(state, callback);
        return null;
    }

    private void ApplyState()
    {
        CanvasGroup.Interactable = _isFadedIn && !IsLocked;
        CanvasGroup.BlocksRayCasts = _isShown && (CatchesWhileLocked || !IsLocked);
    }

    private void SetCanvasGroupState(bool state, Action? callback = null)
    {
        _isShown = _isFadedIn = state;
        ApplyState();
        CanvasGroup.Alpha = state ? 1 : 0;
        World.Events.Add(Node.Name, state ? "shown" : "hidden");
        if (state)
            OnShown();
        callback?.Invoke();
    }
}
