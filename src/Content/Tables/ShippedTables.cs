using Zorvel.Config;
using Zorvel.Config.Tables;

namespace Zorvel.Content.Tables;

/// <summary>The tables that this program was built with.</summary>
public sealed class ShippedTables : ITableFiles
{
    /// <summary>What the publisher's service would answer: the game settings as one JSON object.</summary>
    public string GameSettings => ReadText("game_settings.json");

    public ConfigAssets ReadAssets() => new(this);

    public Sheet Open(string name) => new(ReadText($"Tables/{name}"));

    private static string ReadText(string resource)
    {
        var stream = typeof(ShippedTables).Assembly.GetManifestResourceStream(resource)
            ?? throw new FileNotFoundException($"The program was built without {resource}.");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }
}
