/*
 * Templates without UnloadAfterClose are loaded by WarmUp and held in _warmedPanels; the others
 * are requested from the assets at each Get and released by CleanPanel. Both ways pass through
 * Load, which checks the template against its PanelName.
 */
namespace Zorvel.Framework.Panels;

/// <summary>Keeps the templates of the panels.</summary>
public interface IPanelStorage
{
    /// <summary>Loads the templates that stay.</summary>
    Task WarmUp();

    Task Add(PanelData panelData);

    /// <summary>Tells that a copy is gone, so that a template that does not stay can go too.</summary>
    void CleanPanel(PanelName panelName);

    Task<Template> Get(PanelName panelName);
}

public sealed class PanelStorage(PanelsStaticData panels, World world) : IPanelStorage
{
    /// <summary>
    /// Two entries with the same PanelName make the construction throw.
    /// </summary>
    private readonly Dictionary<PanelName, PanelData> _panelsData =
        panels.GamePanelsAssetReferences.ToDictionary(panel => panel.PanelName);

    private readonly Dictionary<PanelName, Template> _warmedPanels = [];

    public Task WarmUp() => Task.WhenAll(_panelsData.Values.Where(panel => !panel.UnloadAfterClose).Select(Add).ToList());

    /// <summary>
    /// The template is stored only after its load and check succeed. Adding a name twice throws, so
    /// WarmUp can complete only once.
    /// </summary>
    public async Task Add(PanelData panelData) => _warmedPanels.Add(panelData.PanelName, await Load(panelData));

    public void CleanPanel(PanelName panelName)
    {
        var panel = _panelsData[panelName];
        if (panel.UnloadAfterClose)
            world.Assets.Release<Template>(panel.AssetReference.RuntimeKey);
    }

    public async Task<Template> Get(PanelName panelName)
    {
        var panel = _panelsData[panelName];
        // A template that stays must already be warmed, or this lookup throws.
        return panel.UnloadAfterClose ? await Load(panel) : _warmedPanels[panelName];
    }

    private async Task<Template> Load(PanelData panel)
    {
        var template = await world.Assets.Load<Template>(panel.AssetReference.RuntimeKey);
        // Compared at load, so that a renamed template fails with the number to enter.
        var number = template.Model.Need<IDComponent>().Id;
        return number == (int)panel.PanelName
            ? template
            : throw new InvalidOperationException($"{nameof(PanelName)}.{panel.PanelName} must be {number}, the number of its template's name.");
    }
}
