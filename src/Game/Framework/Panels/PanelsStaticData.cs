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

/// <summary>Where the template of a panel is found, where the panel lies and how long it lives.</summary>
/// <param name="UnloadAfterClose">Load the template when a copy is wanted and give it back with the copy, instead of keeping it from the start.</param>
public sealed record PanelData(
    PanelName PanelName, AssetReference<Template> AssetReference, PanelLayer Layer, PanelLifetime Lifetime, bool UnloadAfterClose = false);

/// <summary>What lies over what. A value is the sorting order of the layer's lowest panel.</summary>
public enum PanelLayer
{
    /// <summary>The home screen, and what lies over a battle.</summary>
    Screen = 5000,

    /// <summary>Banners and small parts that come to a screen.</summary>
    OverScreen = 5100,

    /// <summary>What flies to the counters of a screen.</summary>
    Flights = 5200,

    /// <summary>Covers the screen, or dims it.</summary>
    Popup = 5300,

    /// <summary>What a popup opens.</summary>
    OverPopup = 5400,

    Rewards = 5500,

    /// <summary>No panel: the effects of the interface.</summary>
    Effects = 8000,

    Curtain = 9000,

    /// <summary>What must be answered even while the curtain is down.</summary>
    Notice = 9100,

    Lesson = 10000,
}

/// <summary>How long a panel lives unless somebody destroys it.</summary>
public enum PanelLifetime
{
    /// <summary>It uses the services of a mode, and ends with that mode.</summary>
    Mode,

    /// <summary>It uses only the services of the application, and stays.</summary>
    Application,
}
