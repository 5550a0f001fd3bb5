namespace Zorvel.Data;

/// <summary>Every piece of hero equipment.</summary>
public sealed record AllPlayerStuffConfigLists(IReadOnlyList<PlayerStuffConfigList> Lists);
