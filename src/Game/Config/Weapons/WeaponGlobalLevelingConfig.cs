/*
 * Keeps one array of levels for each weapon kind and picks among them with a switch.
 * WeaponGlobalLevelingConverter fills the arrays in sheet order. HasRows goes through the same
 * switch, so it also notices a kind that has no arm there. The other types nest inside a level:
 * its gains, with a buff among them, and its prices.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The account-wide levels of every weapon kind.</summary>
public sealed class WeaponGlobalLevelingConfig : INeedsRows
{
    public WeaponLevelingData[] Saw = [];
    public WeaponLevelingData[] FlameThrower = [];
    public WeaponLevelingData[] MachineGun = [];
    public WeaponLevelingData[] Rocket = [];
    public WeaponLevelingData[] Laser = [];
    public WeaponLevelingData[] Boomerang = [];
    public WeaponLevelingData[] Shocker = [];
    public WeaponLevelingData[] CryoFlame = [];
    public WeaponLevelingData[] PlasmaGun = [];

    /// <summary>
    /// A single kind with an empty array makes this false; a kind without an arm yields null, which
    /// fails the pattern as well.
    /// </summary>
    bool INeedsRows.HasRows => WeaponTypes.All.All(type => GetWeaponLevelingData(type) is { Length: > 0 });

    /// <summary>
    /// A new weapon kind needs both a field above and an arm here, or callers get null for it.
    /// </summary>
    public WeaponLevelingData[]? GetWeaponLevelingData(WeaponType weaponType) => weaponType switch
    {
        WeaponType.Saw => Saw,
        WeaponType.FlameThrower => FlameThrower,
        WeaponType.MachineGun => MachineGun,
        WeaponType.Rocket => Rocket,
        WeaponType.Laser => Laser,
        WeaponType.Boomerang => Boomerang,
        WeaponType.Shocker => Shocker,
        WeaponType.CryoFlame => CryoFlame,
        WeaponType.PlasmaGun => PlasmaGun,
        _ => null,
    };
}

/// <summary>One account-wide level of a weapon kind.</summary>
public sealed class WeaponLevelingData
{
    [JsonProperty("lvl")] public int level;
    [JsonProperty("lgd")] public LevelGainData levelGainData = new();
    /// <summary>
    /// The converter adds one entry for each currency, even when the price is 0.
    /// </summary>
    public List<LevelingPriceData> prices = [];
    [JsonProperty("desc")] public string description = "";
    [JsonProperty("loc")] public string localization = "";
}

/// <summary>What one account-wide weapon level gives.</summary>
public sealed class LevelGainData
{
    [JsonProperty("adv")] public int additionalDamageValue;
    [JsonProperty("bgd")] public BuffGainData buffGainData = new();
    [JsonProperty("oev")] public int openedEvolution;
}

/// <summary>The buff that one account-wide weapon level gives.</summary>
public sealed class BuffGainData
{
    /// <summary>
    /// JSON holds the member's name rather than its number, so renaming a BuffType member changes
    /// the text that is read and written.
    /// </summary>
    [JsonConverter(typeof(StringEnumConverter))]
    public BuffType buffType;

    [JsonProperty("adv")] public float additionalDamageValue;
}

/// <summary>A price in one currency, which the table names in words.</summary>
public sealed class LevelingPriceData
{
    [JsonConverter(typeof(StringEnumConverter))]
    public CurrencyType currencyType;

    public int price;
}
