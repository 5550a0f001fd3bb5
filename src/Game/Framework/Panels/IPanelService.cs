using Zorvel.Framework.Ui;

namespace Zorvel.Framework.Panels;

/// <summary>
/// The opened panels. A panel is open from its first request until it is destroyed; whether it is seen is its own
/// affair, so callers show what they get.
/// </summary>
public interface IPanelService
{
    /// <summary>The opened panel, or a new one.</summary>
    /// <param name="container">The scope of the mode, for a panel that lives with one.</param>
    /// <param name="parent">Where a new one hangs; on its layer if nothing is given.</param>
    Task<T> GetPanel<T>(PanelName panelName, Container? container = null, Node? parent = null) where T : BaseWindow;

    void DestroyPanel<T>() where T : BaseWindow;

    /// <summary>For the end of a mode. Whoever still waits for one of its panels is cancelled.</summary>
    void DestroyModePanels();

    bool IsPanelExist(PanelName panelName);
}
