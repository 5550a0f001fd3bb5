using System.Globalization;

namespace Engine;

/// <summary>What happened in the game, line by line, for scripts, tests and people who look for a fault.</summary>
public sealed class EventLog(Clock clock)
{
    /// <summary>Nothing is written, and nothing costs time, while nobody listens.</summary>
    public event Action<EventLine>? Written;

    public bool IsRead => Written != null;

    public void Add(string thing, string happened, object? value = null)
    {
        if (Written is { } written)
            written(new EventLine(clock.RealTime, thing, happened, Format(value)));
    }

    private static string Format(object? value) => value switch
    {
        null => "",
        IFormattable number => number.ToString(null, System.Globalization.CultureInfo.InvariantCulture),
        _ => value.ToString() ?? "",
    };
}

/// <summary>One line of the event log: when, who, what and how much.</summary>
public readonly record struct EventLine(float Time, string Thing, string Happened, string Value)
{
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{Time,8:0.000}  {Thing}  {Happened}  {Value}").TrimEnd();
}
