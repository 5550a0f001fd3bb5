using System.Numerics;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Zorvel.Progress.Local;

/// <summary>The form of the sections, on the device as in the cloud.</summary>
public static class SerializationSettings
{
    public static JsonSerializerSettings Settings => new() { ContractResolver = Leftovers.Keeper, Converters = { new Vector4Converter() } };

    /// <summary>A null in a damaged text leaves the list or record that a new model starts with.</summary>
    public static JsonSerializerSettings Reading => new() { ContractResolver = Leftovers.Keeper, NullValueHandling = NullValueHandling.Ignore };
}

/// <summary>Writes a vector as its four named numbers; all four must be there to read one.</summary>
public sealed class Vector4Converter : JsonConverter<Vector4>
{
    public override void WriteJson(JsonWriter writer, Vector4 value, JsonSerializer serializer) =>
        new JObject { ["x"] = value.X, ["y"] = value.Y, ["z"] = value.Z, ["w"] = value.W }.WriteTo(writer);

    public override Vector4 ReadJson(
        JsonReader reader, Type objectType, Vector4 existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        var members = JObject.Load(reader);
        return new(Read("x"), Read("y"), Read("z"), Read("w"));

        float Read(string name) =>
            members[name]?.Value<float>() ?? throw new JsonSerializationException($"The vector has no {name}.");
    }
}
