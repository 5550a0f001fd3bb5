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
