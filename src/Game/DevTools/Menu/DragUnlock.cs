namespace Zorvel.DevTools;

/// <summary>The handle of a row: a long press unlocks it, and another one or the button locks it again.</summary>
public sealed class DragUnlock : UiComponent, IPointerDown, IPointerUp, IUpdate
{
    private const float ClickDuration = 1;

    private float? _totalDownTime;
    private bool _isDragUnlock;

    public event Action<bool>? OnDragUnlock;

    public required Button CloseButton { get; init; }

    public void OnPointerDown(PointerEvent pointer) => _totalDownTime = 0;

    public void OnPointerUp(PointerEvent pointer) => _totalDownTime = null;

    public void Update()
    {
        _totalDownTime += World.Clock.Delta;
        if (_totalDownTime >= ClickDuration)
            Set(!_isDragUnlock);
    }

    protected override void OnCreate() => CloseButton.Clicked += () => Set(false);

    private void Set(bool isUnlocked)
    {
        (_totalDownTime, _isDragUnlock) = (null, isUnlocked);
        CloseButton.Node.SetActive(isUnlocked);
        OnDragUnlock?.Invoke(isUnlocked);
    }
}
