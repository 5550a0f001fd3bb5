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
