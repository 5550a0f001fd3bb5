namespace Zorvel.Framework.Panels;

/// <summary>Where the template of a panel is found, where the panel lies and how long it lives.</summary>
/// <param name="UnloadAfterClose">Load the template when a copy is wanted and give it back with the copy, instead of keeping it from the start.</param>
public sealed record PanelData(
    PanelName PanelName, AssetReference<Template> AssetReference, PanelLayer Layer, PanelLifetime Lifetime, bool UnloadAfterClose = false);
