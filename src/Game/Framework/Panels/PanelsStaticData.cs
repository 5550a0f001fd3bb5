namespace Zorvel.Framework.Panels;

/// <summary>All panels of the game. Within a layer, one that is named later lies above.</summary>
public sealed class PanelsStaticData(params IReadOnlyList<PanelData> panels)
{
    public IReadOnlyList<PanelData> GamePanelsAssetReferences => panels;

    public PanelData this[PanelName name] =>
        panels.FirstOrDefault(panel => panel.PanelName == name) ?? throw new KeyNotFoundException($"There is no panel {name}.");

    public int SortingOrderOf(PanelName name)
    {
        var layer = this[name].Layer;
        return (int)layer + panels.TakeWhile(panel => panel.PanelName != name).Count(panel => panel.Layer == layer);
    }
}
