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
