using System.Numerics;

namespace Engine;

/// <summary>Clicks when a press ends on the element where it began, if the button and all its groups react.</summary>
public sealed class Button : UiComponent, IPointerClick
{
    public Button()
    {
    }

    public Button(Action? onClick) => Clicked += onClick;

    public event Action? Clicked;

    /// <summary>Whether a click would do something now.</summary>
    public bool IsInteractable => IsActiveAndEnabled && CanvasGroup.LetsReact(Node);

    /// <summary>Whether anybody wants to know of its clicks.</summary>
    internal bool IsHeard => Clicked != null;

    /// <summary>Whether a player could tap it now: it reacts, and nothing covers it.</summary>
    public bool IsWithinReach => Reach.Find(Node).Obstacle == null;

    /// <summary>Removes every listener, whoever added it.</summary>
    public void ClearListeners() => Clicked = null;

    /// <summary>What a player's click does, whether or not the button reacts to players now.</summary>
    public void Click() => Clicked?.Invoke();

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable)
            Click();
    }
}

/// <summary>While a button is pressed and reacts, its image shows another sprite and its face sinks.</summary>
public sealed class PressedLook(Image image, Sprite pressed, RectNode face, float depth) : UiComponent, IPointerDown, IPointerUp
{
    private readonly Sprite? _released = image.Sprite;
    private bool _isDown;

    public bool IsDown
    {
        get => _isDown;
        set
        {
            if (_isDown == value)
                return;
            _isDown = value;
            image.Sprite = value ? pressed : _released;
            face.AnchoredPosition -= new Vector2(0, value ? depth : -depth);
        }
    }

    public void OnPointerDown(PointerEvent pointer) => IsDown = Node.Get<Button>() is not { IsInteractable: false };

    public void OnPointerUp(PointerEvent pointer) => IsDown = false;

    protected override void OnDisable() => IsDown = false;
}
