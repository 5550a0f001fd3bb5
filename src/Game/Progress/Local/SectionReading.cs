using System.Collections;
using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;
using Zorvel.Framework.Logging;
using ErrorEventArgs = Newtonsoft.Json.Serialization.ErrorEventArgs;

namespace Zorvel.Progress.Local;

/// <summary>
/// What could be read of a section's text. A value that does not fit costs the record that holds it, and no more. One that only a
/// newer version knows is kept for it.
/// </summary>
/// <param name="Model">None where the text is no section at all.</param>
/// <param name="IsWhole">Nothing was lost.</param>
public sealed record SectionReading(object? Model, bool IsWhole)
{
    public static SectionReading Of(IPersistent section, string text) => Of(section.ProgressType, section.GetData().GetType(), text);

    public static SectionReading Of(ProgressType section, Type modelType, string text)
    {
        try
        {
            if (Json.Read<JToken>(text) is JObject stored)
                return Read(stored, section, modelType);
            Log.Progress.Error($"The saved section {section} is empty.");
        }
        catch (JsonException error)
        {
            Log.Progress.Error($"The saved section {section} cannot be read.", error);
        }
        return new(null, false);
    }

    private static SectionReading Read(JObject stored, ProgressType section, Type modelType)
    {
        var gaps = stored.Descendants().Where(token => token is { Type: JTokenType.Null, Parent: JArray } && TypeOf(token, modelType) != null).ToList();
        gaps.ForEach(static gap => gap.Remove());
        var isWhole = gaps.Count == 0;
        var serializer = JsonSerializer.Create(SerializationSettings.Reading);
        serializer.Converters.Add(new KnownMemberConverter());
        serializer.Error += LeaveOut;
        return new(stored.ToObject(modelType, serializer), isWhole);

        void LeaveOut(object? sender, ErrorEventArgs flaw)
        {
            var (holder, isHolderOfTheValue) = (flaw.CurrentObject!, flaw.CurrentObject == flaw.ErrorContext.OriginalObject);
            if (isHolderOfTheValue && holder is not IList && !modelType.IsInstanceOfType(holder))
                return;
            flaw.ErrorContext.Handled = true;
            if (flaw.ErrorContext.Error is UnknownMemberException unknown)
            {
                Leftovers.Keeper.Keep(holder, isHolderOfTheValue ? unknown.Value : unknown.Value.Ancestors().OfType<JObject>().First());
                return;
            }
            Log.Progress.Error($"The saved section {section} has a wrong value: {flaw.ErrorContext.Error.Message}");
            isWhole = false;
        }
    }

    /// <summary>None for what only a newer version has, where a gap may mean something.</summary>
    private static Type? TypeOf(JToken part, Type modelType)
    {
        if (part.Parent is not { } parent)
            return modelType;
        var holder = parent is JProperty ? parent.Parent! : parent;
        return TypeOf(holder, modelType) is not { } type ? null : Leftovers.Keeper.ResolveContract(type) switch
        {
            JsonObjectContract record when parent is JProperty member => record.Properties.GetClosestMatchProperty(member.Name)?.PropertyType,
            JsonArrayContract list => list.CollectionItemType,
            _ => null,
        };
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
            : throw new UnknownMemberException(((JTokenReader)reader).CurrentToken!);
    }
}

internal sealed class UnknownMemberException(JToken value) : Exception
{
    public JToken Value => value;
}
