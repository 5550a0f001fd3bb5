using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Config;
using Zorvel.Pack.Rules;

namespace Zorvel.Pack;

/// <summary>Turns the shipped tables into the game settings, and finds everything that is wrong in them.</summary>
public sealed class Packing(TableFolder folder, FlawList flaws, ContentFiles content)
{
    public async Task<string> Run()
    {
        var configs = new Configs();
        var settings = new JObject { ["debug_enabled"] = 0 };
        foreach (var member in GameSettings.Members)
        {
            var record = await member.Convert(folder) ?? throw new InvalidOperationException($"{member.Name} is empty.");
            configs.Add(record);
            settings[member.Name] = JsonConvert.SerializeObject(record);
        }

        configs.Add(new ConfigAssets(folder));
        configs.Add(EnemyLookTable.Read(folder));
        RuleBook.Check(configs, new Complaints(folder, flaws, content));
        return settings.ToString();
    }
}
