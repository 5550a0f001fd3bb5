using System.Collections;
using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Newtonsoft.Json.Linq;
using Zorvel.Framework.Logging;
using ErrorEventArgs = Newtonsoft.Json.Serialization.ErrorEventArgs;

namespace Zorvel.Progress.Local;

/// <summary>What could be read of a section's text. A value that does not fit costs the record that holds it, and no more.</summary>
/// <param name="Model">None where the text is no section at all.</param>
/// <param name="IsWhole">Nothing was left out.</param>
public sealed record SectionReading(object? Model, bool IsWhole)
{
    public static SectionReading Of(IPersistent section, string text)
    {
        try
        {
            if (Json.Read<JToken>(text) is JObject stored)
                return Read(stored, section);
            Log.Progress.Error($"The saved section {section.ProgressType} is empty.");
        }
        catch (JsonException error)
        {
            Log.Progress.Error($"The saved section {section.ProgressType} cannot be read.", error);
        }
        return new(null, false);
    }

    private static SectionReading Read(JObject stored, IPersistent section)
    {
        var gaps = stored.Descendants().Where(static token => token is { Type: JTokenType.Null, Parent: JArray }).ToList();
        gaps.ForEach(static gap => gap.Remove());
        var isWhole = gaps.Count == 0;
        var modelType = section.GetData().GetType();
        var serializer = JsonSerializer.Create(SerializationSettings.Reading);
        serializer.Converters.Add(new KnownMemberConverter());
        serializer.Error += LeaveOut;
        return new(stored.ToObject(modelType, serializer), isWhole);

        void LeaveOut(object? sender, ErrorEventArgs flaw)
        {
            var isRecordOfTheValue = flaw.CurrentObject == flaw.ErrorContext.OriginalObject && flaw.CurrentObject is not IList;
            if (isRecordOfTheValue && !modelType.IsInstanceOfType(flaw.CurrentObject))
                return;
            Log.Progress.Error($"The saved section {section.ProgressType} has a wrong value: {flaw.ErrorContext.Error.Message}");
            (flaw.ErrorContext.Handled, isWhole) = (true, false);
        }
    }
}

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
