namespace Zorvel.Data;

/// <summary>The avatars in the order in which they are shown and won.</summary>
public sealed record AvatarConfig(IReadOnlyList<AvatarData> Avatars)
{
    public int Count => Avatars.Count;

    public AvatarData GetConfig(int index) => Avatars[Math.Clamp(index, 0, Count - 1)];

    public AvatarData GetConfig(string id) => GetConfig(GetConfigIndex(id));

    /// <summary>An unknown avatar counts as the first.</summary>
    public int GetConfigIndex(string id) => Math.Max(Avatars.ToList().FindIndex(avatar => avatar.Id == id), 0);
}

/// <summary>One avatar; those that are not free are won.</summary>
public sealed record AvatarData(string Id, bool IsFree, string Sprite);
