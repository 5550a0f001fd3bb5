namespace Zorvel.Data;

/// <summary>One avatar; those that are not free are won.</summary>
public sealed record AvatarData(string Id, bool IsFree, string Sprite);
