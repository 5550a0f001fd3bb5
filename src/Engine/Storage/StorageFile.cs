using System.Text;
using Newtonsoft.Json;

namespace Engine;

/// <summary>A file that holds either the old values or the new ones, whenever the program dies.</summary>
internal sealed class StorageFile(string path)
{
    public bool Exists => File.Exists(path);

    /// <summary>Empty while there is no file.</summary>
    public Dictionary<string, object> Read()
    {
        var values = new Dictionary<string, object>();
        if (!Exists)
            return values;
        using var reader = new JsonTextReader(new StreamReader(path)) { DateParseHandling = DateParseHandling.None };
        var isWhole = false;
        while (reader.Read())
        {
            isWhole = reader.TokenType == JsonToken.EndObject;
            if (reader.TokenType != JsonToken.PropertyName)
                continue;
            var key = (string)reader.Value!;
            reader.Read();
            if (reader.TokenType != JsonToken.Null)
                values[key] = reader.Value as string ?? (object)checked((int)(long)reader.Value!);
        }
        if (!isWhole)
            throw new JsonReaderException($"{path} ends too early.");
        return values;
    }

    public void Write(IEnumerable<KeyValuePair<string, object>> values) => PrivateFile.Replace(path, stream => Write(values, stream));

    /// <summary>Copies a file that cannot be read to where nothing writes over it.</summary>
    public void KeepCopy() => File.Copy(path, $"{path}.{DateTime.UtcNow:yyyyMMddHHmmss}.broken", overwrite: true);

    public override string ToString() => path;

    private static void Write(IEnumerable<KeyValuePair<string, object>> values, Stream stream)
    {
        // Escapes keep half characters, which a text field can leave behind, from failing the save.
        using var writer = new JsonTextWriter(new StreamWriter(stream, new UTF8Encoding(false), leaveOpen: true))
        {
            Formatting = Formatting.Indented, StringEscapeHandling = StringEscapeHandling.EscapeNonAscii,
        };
        writer.WriteStartObject();
        foreach (var (key, value) in values)
        {
            writer.WritePropertyName(key);
            writer.WriteValue(value);
        }
        writer.WriteEndObject();
    }
}
