namespace Zorvel.Framework.Panels;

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
