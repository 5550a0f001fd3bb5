using System.Numerics;

namespace Zorvel.DevTools;

/// <summary>While it is unlocked, its row lies over the game and follows the pointer up and down.</summary>
public sealed class DragBehaviour(DragUnlock dragUnlock) : UiComponent, IPointerDrag
{
    private (Node Parent, int Index)? _home;

    bool IPointerDrag.Follows(Vector2 way) => _home != null;

    public void OnDrag(PointerEvent pointer)
    {
        if (_home != null)
            Node.Position += pointer.Movement with { X = 0 };
    }

    protected override void OnCreate() => dragUnlock.OnDragUnlock += SetParent;

    private void SetParent(bool isOn)
    {
        if (_home is var (parent, index))
        {
            Node.SetParent(parent);
            Node.SiblingIndex = index;
        }
        _home = isOn ? (Node.Parent!, Node.SiblingIndex) : null;
        if (isOn)
            Node.SetParent(Node.GetInParents<DebugRootController>()!.OverlayRoot, keepWorldPlace: true);
    }
}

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
