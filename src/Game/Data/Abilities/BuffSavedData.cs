/*
 * Stores one owned buff under fixed JSON names, so the C# fields can be renamed without changing
 * saved data.
 */
using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>One owned weapon buff.</summary>
public sealed class BuffSavedData
{
    [JsonProperty("_id")] public string? Id;
    [JsonProperty("_weaponType")] public WeaponType WeaponType;
    [JsonProperty("_buffType")] public BuffType BuffType;
    [JsonProperty("_levelIndex")] public int LevelIndex;
}
