using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Engine;

/// <summary>For a day of the player's life: it stays the one that was written, in whatever time zone it is read.</summary>
public sealed class DayConverter : IsoDateTimeConverter
{
    public override object ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        var day = reader.Value is DateTime known ? DateOnly.FromDateTime(known) : DateOnly.Parse($"{reader.Value}".Split('T')[0], CultureInfo.InvariantCulture);
        return day.ToDateTime(default, DateTimeKind.Local);
    }
}
