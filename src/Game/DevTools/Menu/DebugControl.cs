namespace Zorvel.DevTools;

/// <summary>Something in a row. All that a page shows is read again whenever one of its controls was worked.</summary>
public abstract record DebugControl;

public sealed record DebugValue(Func<string> Read) : DebugControl;

/// <param name="IsDangerous">Stands out in red.</param>
public sealed record DebugButton(string Caption, Action Invoke, bool IsDangerous = false) : DebugControl;

/// <param name="Invoke">Also told how the switch starts, when the menu is built.</param>
public sealed record DebugSwitch(bool StartsOn, Action<bool> Invoke) : DebugControl
{
    /// <summary>One that stays as it was left, from run to run.</summary>
    public static DebugSwitch Saved(IDebugSettings settings, string key, Action<bool>? also = null) => new(settings.Get(key, false), isOn =>
    {
        also?.Invoke(isOn);
        settings.Save(isOn, key);
    });
}

/// <param name="Submit">Told of whole numbers only.</param>
public sealed record DebugNumber(Func<string> Read, Action<int> Submit) : DebugControl;

/// <param name="DragEnded">Told of the value once, when the slider is let go.</param>
public sealed record DebugSlider(float Max, Func<float> Read, Action<float> DragEnded) : DebugControl;

public sealed record DebugChoice(IReadOnlyList<string> Options, int Chosen, Action<int> Choose) : DebugControl;
