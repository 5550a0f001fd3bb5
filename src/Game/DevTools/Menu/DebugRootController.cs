namespace Zorvel.DevTools;

/// <summary>Carries the developers' menu and the button that opens it.</summary>
public sealed class DebugRootController : Component
{
    public required Button DebugButton { get; init; }

    public required DebugMenuController Menu { get; init; }

    /// <summary>Carries the rows that were lifted out of the menu.</summary>
    public required RectNode OverlayRoot { get; init; }

    public void SetActiveButton(bool active) => DebugButton.Node.SetActive(active);
}
