namespace Zorvel.DevTools;

/// <summary>Its name is the title of a page's tab.</summary>
public enum DebugPageType
{
    Build = 1,
    Giveout = 2,
    Tower = 3,
    Level = 4,
    Features = 5,
    Hero = 6,
    Weapon = 7,
    Shop = 8,
    ClassicSummary = 9,
    Gameplay = 11,
}
