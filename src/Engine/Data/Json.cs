using Newtonsoft.Json;

namespace Engine;

/// <summary>Reads and writes JSON in the form in which records are stored and sent.</summary>
public static class Json
{
    // Text that looks like a date stays the text it is.
    private static readonly JsonSerializerSettings Settings = new() { DateParseHandling = DateParseHandling.None };

    public static string Write(object? value) => JsonConvert.SerializeObject(value, Settings);

    /// <summary>None for an empty text and for the word null.</summary>
    public static T? Read<T>(string text) => JsonConvert.DeserializeObject<T>(text, Settings);
}
