using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Engine;

/// <summary>The text in which <see cref="Storage"/> keeps its values: one object, and a line for each.</summary>
internal static class StoredValues
{
    /// <summary>None if the text is no whole object. What a newer version wrote stays as the token that it was.</summary>
    public static Dictionary<string, object>? Read(string text)
    {
        try
        {
            using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None };
            var stored = JObject.Load(reader);
            while (reader.Read())
            {
            }
            return stored.Properties().Where(static property => property.Value.Type != JTokenType.Null)
                .ToDictionary(static property => property.Name, static property => ValueOf(property.Value));
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>All lines of a damaged text that are still whole.</summary>
    public static Dictionary<string, object> Rescue(string text)
    {
        var values = new Dictionary<string, object>();
        foreach (var line in text.Split('\n').Where(static line => !line.AsSpan().ContainsAny('\0', '\uFFFD')))
        {
            foreach (var (key, value) in Read($"{{{line.Trim().Trim('{', '}', ',')}}}") ?? [])
                values[key] = value;
        }
        return values;
    }

    public static string TextOf(IEnumerable<KeyValuePair<string, object>> values)
    {
        var text = new StringWriter { NewLine = "\n" };
        // Escapes keep half characters, which a text field can leave behind, from failing the save.
        using var writer = new JsonTextWriter(text) { Formatting = Formatting.Indented, StringEscapeHandling = StringEscapeHandling.EscapeNonAscii };
        writer.WriteStartObject();
        foreach (var (key, value) in values)
        {
            writer.WritePropertyName(key);
            if (value is JToken unfamiliar)
                unfamiliar.WriteTo(writer);
            else
                writer.WriteValue(value);
        }
        writer.WriteEndObject();
        return text.ToString();
    }

    private static object ValueOf(JToken token) => (token as JValue)?.Value switch
    {
        // Without the cast, all would become tokens.
        string text => (object)text,
        long and >= int.MinValue and <= int.MaxValue and var number => (int)number,
        _ => token,
    };
}
