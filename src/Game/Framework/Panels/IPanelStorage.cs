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
