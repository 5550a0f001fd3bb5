using System.Numerics;

namespace Engine;

/// <summary>While a button is pressed and reacts, its image shows another sprite and its face sinks.</summary>
public sealed class PressedLook(Image image, Sprite pressed, RectNode face, float depth) : UiComponent, IPointerDown, IPointerUp
{
    private Sprite? _released;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (_released != null || Node.Get<Button>() is { IsInteractable: false })
            return;
        _released = image.Sprite;
        image.Sprite = pressed;
        face.AnchoredPosition -= new Vector2(0, depth);
    }

    public void OnPointerUp(PointerEvent pointer) => Release();

    protected override void OnDisable() => Release();

    private void Release()
    {
        if (_released == null)
            return;
        image.Sprite = _released;
        _released = null;
        face.AnchoredPosition += new Vector2(0, depth);
    }
}
