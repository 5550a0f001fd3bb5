using Zorvel.Framework.Builds;

namespace Zorvel.DevTools;

/// <summary>A line of a page: what it is about, and the controls that share the rest of its width.</summary>
public record DebugRow(string Title, params IReadOnlyList<DebugControl> Controls)
{
    /// <summary>A long press on its title lifts it out of the menu, so that it can be used over the game.</summary>
    public bool CanFloat { get; init; }

    /// <summary>Turns the title green.</summary>
    public Func<bool>? IsMarked { get; init; }
}

/// <summary>Rows that a click on their title shows and hides.</summary>
public sealed record DebugSection(string Title, IEnumerable<DebugRow> Rows) : DebugRow(Title);

/// <summary>As many lines of text as it takes.</summary>
public sealed record DebugReport(string Title, Func<string> Read) : DebugRow(Title);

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
