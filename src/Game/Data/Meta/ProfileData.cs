using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>The player's name, avatars, profile level and experience.</summary>
public sealed class ProfileData
{
    public bool IsProfileMigrated;
    public int ExpCount;
    [JsonProperty("displayName")] public string? Name;
    [JsonProperty("currentAvatarId")] public string? AvatarId;
    public int ProfileLevel = 1;

    /// <summary>The rewards of the levels from this one to just below the player's are owed to him; 0 if none are.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)] public int FirstUnpaidLevel;

    [JsonProperty("wasRenamed")] public bool WasRenamed;
    public List<string> OpenedAvatars = [];
}

/// <summary>Where profile experience comes from.</summary>
public enum PlaceType
{
    None = 0,
    Boss = 1,
    Offer = 2,
    Pack = 3,
    Daily = 4,
    Level = 5,
    Evo = 6,
    WeaponLevel = 7,
    Portal = 8,
    Stage_1 = 9,
    Stage_2 = 10,
    Stage_3 = 11,
    Stage_4 = 12,
    Stage_5 = 13,
    MigrationExp = 14,
    MigrationReward = 15,
    StarterPack = 16,
    Debug = 17,
}
