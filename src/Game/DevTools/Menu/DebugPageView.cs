namespace Zorvel.DevTools;

/// <summary>Keeps what a page shows true.</summary>
public sealed class DebugPageView : UiComponent
{
    /// <summary>Everything that shows a value is to read it again.</summary>
    public event Action? Reading;

    public void ReadValues() => Reading?.Invoke();

    /// <summary>Does what a control stands for.</summary>
    public void Work(Action action)
    {
        action();
        ReadValues();
    }
}
