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

public sealed class PanelService(World world, IUIFactory uiFactory, PanelsStaticData panels) : IPanelService
{
    private readonly List<PanelName> _panelsInLoading = [];
    private readonly Dictionary<PanelName, BaseWindow> _openedPanels = [];
    private int _endedModes;

    public async Task<T> GetPanel<T>(PanelName panelName, Container? container, Node? parent) where T : BaseWindow
    {
        var mode = _endedModes;
        while (_panelsInLoading.Contains(panelName))
        {
            world.Log.Error($"{panelName} already loading. Check duplicate call");
            await world.Waits.While(() => _panelsInLoading.Contains(panelName));
            if (IsTooLate(panelName, mode))
                throw TooLate(panelName);
        }
        return Find<T>(panelName) ?? await Create<T>(panelName, container, parent);
    }

    public void DestroyPanel<T>() where T : BaseWindow
    {
        if (_openedPanels.FirstOrDefault(opened => opened.Value is T) is (var name, not null))
            Destroy(name);
    }

    public void DestroyModePanels()
    {
        _endedModes++;
        foreach (var name in _openedPanels.Keys.Where(LivesWithMode).ToList())
            Destroy(name);
    }

    public bool IsPanelExist(PanelName panelName) => _openedPanels.ContainsKey(panelName);

    private bool LivesWithMode(PanelName name) => panels[name].Lifetime == PanelLifetime.Mode;

    private void Destroy(PanelName name)
    {
        if (!_openedPanels.Remove(name, out var panel) || !Exists(panel))
            return;
        uiFactory.DestroyPanel(panel);
        world.Events.Add(panel.Node.Name, "panel destroyed");
    }

    private T? Find<T>(PanelName panelName) where T : BaseWindow =>
        _openedPanels.GetValueOrDefault(panelName) is T panel && Exists(panel) ? panel : null;

    private async Task<T> Create<T>(PanelName panelName, Container? container, Node? parent) where T : BaseWindow
    {
        var mode = _endedModes;
        _panelsInLoading.Add(panelName);
        try
        {
            var panel = await uiFactory.CreatePanel<T>(panelName, container, parent);
            _openedPanels[panelName] = panel;
            world.Events.Add(panel.Node.Name, "panel created");
            if (!IsTooLate(panelName, mode))
                return panel;
            Destroy(panelName);
            throw TooLate(panelName);
        }
        finally
        {
            _panelsInLoading.Remove(panelName);
        }
    }

    /// <param name="mode">How many had ended when the panel was asked for.</param>
    private bool IsTooLate(PanelName name, int mode) => mode != _endedModes && LivesWithMode(name);

    private static OperationCanceledException TooLate(PanelName name) => new($"The mode has ended while {name} was loading.");
}
