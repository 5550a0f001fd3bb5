namespace Zorvel.Framework.Panels;

/// <summary>How long a panel lives unless somebody destroys it.</summary>
public enum PanelLifetime
{
    /// <summary>It uses the services of a mode, and ends with that mode.</summary>
    Mode,

    /// <summary>It uses only the services of the application, and stays.</summary>
    Application,
}
