using Newtonsoft.Json;

namespace Zorvel.Progress.Local;

/// <summary>The form of the sections, on the device as in the cloud.</summary>
public static class SerializationSettings
{
    public static JsonSerializerSettings Settings => new() { Converters = { new Vector4Converter() } };

    /// <summary>A null in a damaged text leaves the list or record that a new model starts with.</summary>
    public static JsonSerializerSettings Reading => new() { NullValueHandling = NullValueHandling.Ignore };
}
