using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>The buffs a mode's player owns and the choices still to be offered.</summary>
public sealed class BuffLevelData
{
    public List<BuffSavedData> currentLevelBuffs = [];
    public List<BuffLevel> savedBuffsOffers = [];
}

/// <summary>One owned weapon buff.</summary>
public sealed class BuffSavedData
{
    [JsonProperty("_id")] public string? Id;
    [JsonProperty("_weaponType")] public WeaponType WeaponType;
    [JsonProperty("_buffType")] public BuffType BuffType;
    [JsonProperty("_levelIndex")] public int LevelIndex;
}

/// <summary>A buff choice that is still to be offered for one weapon kind.</summary>
public sealed class BuffLevel
{
    public WeaponType weaponType;
    public int levelIndex;
}
