using Zorvel.Framework.Ui;

namespace Zorvel.Framework.Panels;

public sealed class PanelService(World world, IUIFactory uiFactory) : IPanelService
{
    private readonly List<PanelName> _panelsInLoading = [];
    private readonly Dictionary<PanelName, BaseWindow> _openedPanels = [];

    public async Task<T> GetPanel<T>(PanelName panelName, Container? container, Node? parent) where T : BaseWindow
    {
        if (Find<T>(panelName) is { } opened)
            return opened;
        if (_panelsInLoading.Contains(panelName))
        {
            world.Log.Error($"{panelName} already loading. Check duplicate call");
            await world.Waits.While(() => _panelsInLoading.Contains(panelName));
            if (Find<T>(panelName) is { } loaded)
                return loaded;
        }
        return await Create<T>(panelName, container, parent);
    }

    public void DestroyPanel<T>() where T : BaseWindow
    {
        var (name, panel) = _openedPanels.FirstOrDefault(opened => opened.Value is T);
        if (!Exists(panel))
            return;
        uiFactory.DestroyPanel(panel);
        _openedPanels.Remove(name);
        world.Events.Add(panel.Node.Name, "panel destroyed");
    }

    public bool IsPanelExist(PanelName panelName) => _openedPanels.ContainsKey(panelName);

    private T? Find<T>(PanelName panelName) where T : BaseWindow =>
        _openedPanels.GetValueOrDefault(panelName) is T panel && Exists(panel) ? panel : null;

    private async Task<T> Create<T>(PanelName panelName, Container? container, Node? parent) where T : BaseWindow
    {
        _panelsInLoading.Add(panelName);
        try
        {
            var panel = await uiFactory.CreatePanel<T>(panelName, container, parent);
            _openedPanels[panelName] = panel;
            world.Events.Add(panel.Node.Name, "panel created");
            return panel;
        }
        finally
        {
            _panelsInLoading.Remove(panelName);
        }
    }
}
