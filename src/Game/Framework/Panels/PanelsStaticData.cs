namespace Zorvel.Framework.Panels;

/// <summary>All panels of the game.</summary>
public sealed class PanelsStaticData(params IReadOnlyList<PanelData> panels)
{
    public IReadOnlyList<PanelData> GamePanelsAssetReferences => panels;
}
