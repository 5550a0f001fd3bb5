using Zorvel.Framework.Loading;

namespace Zorvel.Framework.Panels;

public sealed class PanelStorage(PanelsStaticData panels, IAddressableLoadService loadService) : IPanelStorage
{
    private readonly Dictionary<PanelName, PanelData> _panelsData =
        panels.GamePanelsAssetReferences.ToDictionary(panel => panel.PanelName);

    private readonly Dictionary<PanelName, Template> _warmedPanels = [];

    public Task WarmUp() => Task.WhenAll(_panelsData.Values.Where(panel => !panel.UnloadAfterClose).Select(Add).ToList());

    public async Task Add(PanelData panelData) => _warmedPanels.Add(panelData.PanelName, await Load(panelData));

    public void CleanPanel(PanelName panelName)
    {
        var panel = _panelsData[panelName];
        if (panel.UnloadAfterClose)
            loadService.Release(panel.AssetReference);
    }

    public async Task<Template> Get(PanelName panelName)
    {
        var panel = _panelsData[panelName];
        return panel.UnloadAfterClose ? await Load(panel) : _warmedPanels[panelName];
    }

    private async Task<Template> Load(PanelData panel)
    {
        var template = (await loadService.Load(panel.AssetReference)).Asset!;
        var number = template.Model.Need<IDComponent>().Id;
        return number == (int)panel.PanelName
            ? template
            : throw new InvalidOperationException($"{nameof(PanelName)}.{panel.PanelName} must be {number}, the number of its template's name.");
    }
}
