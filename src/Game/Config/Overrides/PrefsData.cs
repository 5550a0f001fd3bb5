using Newtonsoft.Json;
using Zorvel.Framework.Logging;

namespace Zorvel.Config.Overrides;

/// <summary>The developers' overrides of the configuration, kept among the game's saved values.</summary>
public sealed class PrefsData(World world)
{
    /// <summary>The rows of the developers' screen from top to bottom. Experience has none.</summary>
    private static readonly string[] Keys =
    [
        PrefsKey.AUTHORIZATION_ENABLED, PrefsKey.STORAGE_ENABLED, PrefsKey.LETTER_ENABLED, PrefsKey.LEVEL_SEQUENCE,
        PrefsKey.REWARD_SEQUENCE, PrefsKey.DAILY_QUEST_ENABLED, PrefsKey.ENERGY_LEVELS_ENABLED, PrefsKey.FUEL_ENABLED,
        PrefsKey.ENEMY_STAGE_HP_COEF_ENABLED, PrefsKey.CHECKPOINT_ENABLED, PrefsKey.ADS_TICKETS_ENABLED,
        PrefsKey.NARRATIVE_TUTORIAL_ENABLED, PrefsKey.ADAPTIVE_BALANCE_ENABLED,
        .. ConfigTable.All.OrderBy(static table => table.Row).Select(static table => table.VersionKey).OfType<string>(),
        PrefsKey.BOSS_MODE_TYPE,
    ];

    private static readonly string[] KeptByReset = [PrefsKey.ADAPTIVE_BALANCE_ENABLED, "cfg_daily_quest_param"];

    private PrefsConfig _configuration = new();

    /// <summary>The rows of the developers' screen.</summary>
    public List<ConfigurationData> Data() =>
    [
        .. Keys.Select(key => IsSwitch(key)
            ? new ConfigurationData(key, PrefsList.Index(Text(key)), PrefsList.Bool)
            : new ConfigurationData(key, Number(key))),
    ];

    /// <summary>Remembers the overrides, so that they can outlive a wipe of all saved values.</summary>
    public void SaveConfiguration() => _configuration = new PrefsConfig
    {
        IntData = [.. Keys.Where(key => !IsSwitch(key)).Select(key => new PrefsIntData(key, Number(key)))],
        StringData = [.. Keys.Where(IsSwitch).Select(key => new PrefsStringData(key, Text(key)))],
    };

    public void RestoreConfiguration()
    {
        foreach (var (key, value) in _configuration.IntData)
            world.Storage.Set(key, value);
        foreach (var (key, value) in _configuration.StringData.Where(static entry => !string.IsNullOrEmpty(entry.Value)))
            world.Storage.Set(key, value);
    }

    public void ResetConfiguration()
    {
        foreach (var key in Keys.Except(KeptByReset))
        {
            if (IsSwitch(key))
                world.Storage.Set(key, PrefsList.None);
            else
                world.Storage.Set(key, -1);
        }
    }

    public string JsonConfiguration()
    {
        SaveConfiguration();
        return JsonConvert.SerializeObject(_configuration);
    }

    /// <summary>Takes over the overrides of an export. Nothing else in it may reach the player's saved state.</summary>
    public void ApplyConfiguration(string json)
    {
        try
        {
            var export = JsonConvert.DeserializeObject<PrefsConfig>(json) ?? throw new FormatException("There is no configuration.");
            string[] keys = [.. export.IntData.Select(static entry => entry.Key), .. export.StringData.Select(static entry => entry.Key)];
            if (keys.Distinct().Count() < keys.Length)
                throw new FormatException("A key is there twice.");
            foreach (var unknown in keys.Where(static key => !IsKnown(key)))
                Log.Config.Error($"{unknown} overrides nothing.");
            _configuration = new PrefsConfig
            {
                IntData = export.IntData.FindAll(static entry => IsKnown(entry.Key)),
                StringData = export.StringData.FindAll(static entry => IsKnown(entry.Key)),
            };
            RestoreConfiguration();
        }
        catch (Exception error)
        {
            Log.Config.Error(error.Message);
        }
    }

    private static bool IsKnown(string key) => key == PrefsKey.EXP_ENABLED || Keys.Contains(key);

    private static bool IsSwitch(string key) => key.EndsWith("_enabled", StringComparison.Ordinal);

    private string Text(string key) => world.Storage.GetText(key, PrefsList.None);

    private int Number(string key) => world.Storage.GetInt(key, -1);
}

/// <summary>The keys under which developers override switches and sequences; each table names its own.</summary>
public static class PrefsKey
{
    public const string AUTHORIZATION_ENABLED = "cfg_authorization_enabled";
    public const string STORAGE_ENABLED = "cfg_storage_enabled";
    public const string LETTER_ENABLED = "cfg_letter_enabled";
    public const string LEVEL_SEQUENCE = "cfg_level_sequence";
    public const string REWARD_SEQUENCE = "cfg_reward_sequence";
    public const string DAILY_QUEST_ENABLED = "cfg_daily_quest_enabled";
    public const string ENERGY_LEVELS_ENABLED = "cfg_energy_levels_enabled";
    public const string FUEL_ENABLED = "cfg_fuel_enabled";
    public const string ENEMY_STAGE_HP_COEF_ENABLED = "cfg_enemy_stage_hp_coef_enabled";
    public const string CHECKPOINT_ENABLED = "cfg_checkpoint_enabled";
    public const string ADS_TICKETS_ENABLED = "cfg_ads_tickets_enabled";
    public const string NARRATIVE_TUTORIAL_ENABLED = "cfg_narrative_tutorial_enabled";
    public const string ADAPTIVE_BALANCE_ENABLED = "cfg_adaptive_balance_enabled";
    public const string BOSS_MODE_TYPE = "cfg_boss_mode_type";
    public const string EXP_ENABLED = "cfg_exp_enabled";
}

/// <summary>The words of an overridden switch, in the order in which developers choose from them.</summary>
public static class PrefsList
{
    /// <summary>The switch is not overridden.</summary>
    public const string None = "None";

    public const string False = "False";
    public const string True = "True";

    public static readonly IReadOnlyList<string> Bool = [None, False, True];

    /// <summary>Anything else counts as the first word.</summary>
    public static int Index(string key) => Math.Max(0, Bool.ToList().IndexOf(key));
}

/// <summary>One override as the developers' screen shows it: a number, or a place among options.</summary>
public sealed record ConfigurationData(string Name, int Value, IReadOnlyList<string>? Opt = null);

/// <summary>The developers' overrides as a text to hand on.</summary>
public sealed class PrefsConfig
{
    public List<PrefsIntData> IntData = [];
    public List<PrefsStringData> StringData = [];
}

public sealed record PrefsIntData(string Key, int Value);

public sealed record PrefsStringData(string Key, string Value);
