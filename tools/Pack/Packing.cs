using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Config;
using Zorvel.Pack.Rules;

namespace Zorvel.Pack;

/// <summary>Turns the shipped tables into the game settings, and finds everything that is wrong in them.</summary>
public sealed class Packing(TableFolder folder, FlawList flaws, ContentFiles content)
{
    /// <summary>The version of the tables that is shipped.</summary>
    private const int ShippedVersion = 1;

    public async Task<string> Run()
    {
        var configs = new Configs();
        var settings = new JObject { ["debug_enabled"] = 0 };
        foreach (var table in ConfigTable.All)
        {
            var record = await table.Make(folder, ShippedVersion) ?? throw new InvalidOperationException($"{table.Member} is empty.");
            configs.Add(record);
            settings[table.Member] = JsonConvert.SerializeObject(record);
        }

        configs.Add(new ConfigAssets(folder));
        configs.Add(EnemyLookTable.Read(folder));
        // Without one of its columns a table reads as empty, and all that names its rows would seem wrong too.
        if (!flaws.AnyInHead)
            RuleBook.Check(configs, new Complaints(folder, flaws, content));
        return settings.ToString();
    }
}

/// <summary>The packed records by their types.</summary>
public sealed class Configs
{
    private readonly Dictionary<Type, object> _records = [];

    public T Get<T>() where T : class => (T)_records[typeof(T)];

    public void Add(object record) => _records.Add(record.GetType(), record);
}
