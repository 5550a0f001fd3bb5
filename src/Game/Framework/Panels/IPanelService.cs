using Zorvel.Framework.Ui;

namespace Zorvel.Framework.Panels;

/// <summary>
/// The opened panels. A panel is open from its first request until it is destroyed; whether it is seen is its own
/// affair, so callers show what they get.
/// </summary>
public interface IPanelService
{
    /// <summary>The opened panel, or a new one.</summary>
    /// <param name="container">Whose services a new one gets; the application's if none is given.</param>
    /// <param name="parent">Where a new one hangs; on the common canvas if nothing is given.</param>
    Task<T> GetPanel<T>(PanelName panelName, Container? container = null, Node? parent = null) where T : BaseWindow;

    void DestroyPanel<T>() where T : BaseWindow;

    bool IsPanelExist(PanelName panelName);
}
