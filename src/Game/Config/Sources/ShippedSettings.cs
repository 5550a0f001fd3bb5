using Newtonsoft.Json;
using Zorvel.Framework.Vexo;

namespace Zorvel.Config.Sources;

/// <summary>The settings that come with the program; they serve where the delivered ones fail.</summary>
public static class ShippedSettings
{
    public static VexoKitGameConfig Read(World world)
    {
        using var stream = world.Options.Content?.GetManifestResourceStream("game_settings.json");
        if (stream == null)
            return new VexoKitGameConfig();
        using var reader = new JsonTextReader(new StreamReader(stream));
        return JsonSerializer.CreateDefault().Deserialize<VexoKitGameConfig>(reader) ?? new VexoKitGameConfig();
    }
}
