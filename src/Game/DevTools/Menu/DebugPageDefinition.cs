namespace Zorvel.DevTools;

/// <summary>A page of the developers' menu, before it is made.</summary>
/// <param name="IsFullPage">Takes the whole screen; the others leave its lowest quarter in sight.</param>
public sealed record DebugPageDefinition(DebugPageType PageType, Type Presenter, bool IsFullPage)
{
    public bool HidePage { get; init; }

    public string OverrideName { get; init; } = "";

    public string Title => OverrideName == "" ? $"{PageType}" : OverrideName;

    public static DebugPageDefinition Of<T>(DebugPageType type, bool isFullPage = false) where T : DebugPagePresenterBase =>
        new(type, typeof(T), isFullPage);
}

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

/// <summary>Declares what stands on a page of the developers' menu. It is made once and sees modes come and go.</summary>
public abstract class DebugPagePresenterBase
{
    public abstract IEnumerable<DebugRow> Rows();

    /// <summary>Each time the page comes into view, before its values are read.</summary>
    public virtual void RefreshView()
    {
    }
}
