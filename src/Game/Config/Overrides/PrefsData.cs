using Newtonsoft.Json;
using Zorvel.Framework.Logging;

namespace Zorvel.Config.Overrides;

/// <summary>The developers' overrides of the configuration, kept among the game's saved values.</summary>
public sealed class PrefsData(World world)
{
    private static readonly string[] Keys =
    [
        PrefsKey.AUTHORIZATION_ENABLED, PrefsKey.STORAGE_ENABLED, PrefsKey.LETTER_ENABLED, PrefsKey.LEVEL_SEQUENCE,
        PrefsKey.REWARD_SEQUENCE, PrefsKey.DAILY_QUEST_ENABLED, PrefsKey.ENERGY_LEVELS_ENABLED, PrefsKey.FUEL_ENABLED,
        PrefsKey.ENEMY_STAGE_HP_COEF_ENABLED, PrefsKey.CHECKPOINT_ENABLED, PrefsKey.ADS_TICKETS_ENABLED,
        PrefsKey.NARRATIVE_TUTORIAL_ENABLED, PrefsKey.ADAPTIVE_BALANCE_ENABLED, PrefsKey.EVO_PACK_OFFER_CONFIG,
        PrefsKey.DAILY_OFFER_CONFIG, PrefsKey.GAME_BOOST_OFFER_CONFIG, PrefsKey.FUEL_OFFER_CONFIG,
        PrefsKey.ADS_TICKETS_OFFER_CONFIG, PrefsKey.APP_CONFIG, PrefsKey.PROFILE_CONFIG, PrefsKey.ENERGY_CONFIG,
        PrefsKey.WEAPON_PARAM_CONFIG, PrefsKey.ADAPTIVE_BALANCE_CONFIG, PrefsKey.WEAPON_LEVEL_KIT_CONFIG,
        PrefsKey.WEAPON_MIGRATION_CONFIG, PrefsKey.ENEMY_BASE_HP_CONFIG, PrefsKey.UPGRADE_BLOCKS_CONFIG,
        PrefsKey.PRICE_BLOCKS_CONFIG, PrefsKey.ENEMY_HP_COEF_CONFIG, PrefsKey.ADS_CONFIG, PrefsKey.SHOP_PARAM,
        PrefsKey.SHOP_META, PrefsKey.SHOP_PRODUCTS, PrefsKey.DAILY_QUEST_CONFIG, PrefsKey.DAILY_QUEST_PARAM,
        PrefsKey.BOSS_REWARDS_CONFIG, PrefsKey.REWARD_LEVEL_CONFIG, PrefsKey.ENEMY_EVO_COEFS_CONFIG,
        PrefsKey.WEAPON_GLOBAL_LEVELING_CONFIG, PrefsKey.WEAPON_RARITY_EFFECT_PARAM_CONFIG,
        PrefsKey.SLOT_LEVEL_LIMITATION_CONFIG, PrefsKey.BACKPACK_CONFIG, PrefsKey.FUEL_CONFIG,
        PrefsKey.BUBBLE_BOOSTER_CONFIG, PrefsKey.CHECKPOINT_CONFIG, PrefsKey.SOFT_CURRENCY_MULTIPLY_CONFIG,
        PrefsKey.SOFT_CURRENCY_ENEMY_CONFIG, PrefsKey.SOFT_CURRENCY_TOWER_CONFIG, PrefsKey.SOFT_CURRENCY_BOSS_CONFIG,
        PrefsKey.SOFT_CURRENCY_OTHER_CONFIG, PrefsKey.BOSS_MODE_TYPE,
    ];

    private static readonly string[] KeptByReset = [PrefsKey.ADAPTIVE_BALANCE_ENABLED, PrefsKey.DAILY_QUEST_PARAM];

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

    /// <summary>Takes over all of an export, or nothing.</summary>
    public void ApplyConfiguration(string json)
    {
        try
        {
            var configuration = JsonConvert.DeserializeObject<PrefsConfig>(json)
                ?? throw new FormatException("There is no configuration.");
            Check([.. configuration.IntData.Select(entry => entry.Key), .. configuration.StringData.Select(entry => entry.Key)]);
            _configuration = configuration;
            RestoreConfiguration();
        }
        catch (Exception error)
        {
            Log.Config.Error(error.Message);
        }
    }

    /// <summary>An export must not reach the player's saved state.</summary>
    private static void Check(List<string> keys)
    {
        if (keys.Except(Keys).FirstOrDefault() is { } unknown)
            throw new FormatException($"{unknown} overrides nothing.");
        if (keys.Distinct().Count() < keys.Count)
            throw new FormatException("A key is there twice.");
    }

    private static bool IsSwitch(string key) => key.EndsWith("_enabled", StringComparison.Ordinal);

    private string Text(string key) => world.Storage.GetText(key, PrefsList.None);

    private int Number(string key) => world.Storage.GetInt(key, -1);
}
