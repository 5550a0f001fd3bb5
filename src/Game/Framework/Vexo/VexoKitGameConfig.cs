using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Zorvel.Framework.Vexo;

/// <summary>The settings that the publisher delivers: a switch, and for each configuration record a text that holds its JSON.</summary>
public sealed class VexoKitGameConfig
{
    public int debug_enabled;

    [JsonExtensionData] private readonly Dictionary<string, JToken> _texts = [];

    /// <summary>The text of a record by its name, such as energy_config.</summary>
    public string? this[string member]
    {
        get => _texts.GetValueOrDefault(member)?.ToString();
        set => _texts[member] = value;
    }

    /// <summary>The settings that come with the program; they serve where the delivered ones fail.</summary>
    public static VexoKitGameConfig Shipped(World world)
    {
        using var stream = world.Options.Content?.GetManifestResourceStream("game_settings.json");
        if (stream == null)
            return new VexoKitGameConfig();
        using var reader = new JsonTextReader(new StreamReader(stream));
        return JsonSerializer.CreateDefault().Deserialize<VexoKitGameConfig>(reader) ?? new VexoKitGameConfig();
    }
}
