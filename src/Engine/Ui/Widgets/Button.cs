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
