using Zorvel.Framework.Ui;

namespace Zorvel.Framework.Panels;

/// <summary>Makes copies of the panels and the canvas that carries them.</summary>
public interface IUIFactory
{
    /// <summary>There once <see cref="Initialize"/> has been called.</summary>
    Node UIRoot { get; }

    Task Initialize();

    /// <param name="owner">The scope of the mode, for a panel that lives with one.</param>
    /// <param name="parent">Where it hangs; on its layer of <see cref="UIRoot"/> if nothing is given.</param>
    Task<T> CreatePanel<T>(PanelName panelName, Container? owner = null, Node? parent = null) where T : BaseWindow;

    void DestroyPanel(BaseWindow panel);
}
