/*
 * Pointer events and disabling all go through one flag, whose changes swap the sprite and shift
 * the face.
 */
using System.Numerics;

namespace Engine;

/// <summary>While a button is pressed and reacts, its image shows another sprite and its face sinks.</summary>
public sealed class PressedLook(Image image, Sprite pressed, RectNode face, float depth) : UiComponent, IPointerDown, IPointerUp
{
    /// <summary>
    /// Read once at construction, so a sprite given to the image later is lost at the next release.
    /// </summary>
    private readonly Sprite? _released = image.Sprite;
    private bool _isDown;

    public bool IsDown
    {
        get => _isDown;
        set
        {
            // The shift below is relative, so a repeated value would move the face twice.
            if (_isDown == value)
                return;
            _isDown = value;
            image.Sprite = value ? pressed : _released;
            face.AnchoredPosition -= new Vector2(0, value ? depth : -depth);
        }
    }

    /// <summary>
    /// A node without a button also counts as reacting.
    /// </summary>
    public void OnPointerDown(PointerEvent pointer) => IsDown = Node.Get<Button>() is not { IsInteractable: false };

    public void OnPointerUp(PointerEvent pointer) => IsDown = false;

    protected override void OnDisable() => IsDown = false;
}
