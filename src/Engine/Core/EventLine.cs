using System.Globalization;

namespace Engine;

/// <summary>One line of the event log: when, who, what and how much.</summary>
public readonly record struct EventLine(float Time, string Thing, string Happened, string Value)
{
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{Time,8:0.000}  {Thing}  {Happened}  {Value}").TrimEnd();
}
