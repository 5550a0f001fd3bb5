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
    [JsonProperty("wasRenamed")] public bool WasRenamed;
    public List<string> OpenedAvatars = [];
}
