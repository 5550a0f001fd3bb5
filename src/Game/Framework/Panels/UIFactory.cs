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

public sealed class UIFactory(
    Container container, PanelsStaticData panels, IPanelStorage panelStorage, ICameraService cameraService, IGlobalFactory globalFactory)
    : IUIFactory
{
    private Node? _uiRoot;

    public Node UIRoot => _uiRoot ?? throw new InvalidOperationException("There is no canvas for panels yet.");

    public Task Initialize()
    {
        var root = globalFactory.SpawnUIRoot();
        root.Need<Canvas>().HangOn(cameraService.MainCamera);
        _uiRoot = root;
        return panelStorage.WarmUp();
    }

    public async Task<T> CreatePanel<T>(PanelName panelName, Container? owner, Node? parent) where T : BaseWindow
    {
        var template = await panelStorage.Get(panelName);
        var scope = panels[panelName].Lifetime == PanelLifetime.Application
            ? container
            : owner ?? throw new InvalidOperationException($"{panelName} needs the services of its mode.");
        var panel = scope.Spawn<T>(template, parent ?? UIRoot);
        if (parent == null)
            PutOnLayer(panel.Node, panels.SortingOrderOf(panelName));
        return panel;
    }

    public void DestroyPanel(BaseWindow panel)
    {
        var name = (PanelName)panel.Node.Need<IDComponent>().Id;
        panel.Node.Destroy();
        panelStorage.CleanPanel(name);
    }

    private static void PutOnLayer(Node panel, int order)
    {
        var canvas = panel.Add<Canvas>();
        (canvas.StandsAlone, canvas.Order) = (true, order);
        panel.Add<RayCaster>();
    }
}
