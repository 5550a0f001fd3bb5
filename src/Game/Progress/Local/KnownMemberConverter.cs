using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Zorvel.Progress.Local;

/// <summary>Refuses a number that is no member of its enumeration; 0 stands in every record that was never filled.</summary>
internal sealed class KnownMemberConverter : StringEnumConverter
{
    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        var member = base.ReadJson(reader, objectType, existingValue, serializer);
        return member == null || Enum.IsDefined(member.GetType(), member) || Convert.ToInt64(member, CultureInfo.InvariantCulture) == 0
            ? member
            : throw new JsonSerializationException($"{member} is no {objectType.Name}. Path '{reader.Path}'.");
    }
}
