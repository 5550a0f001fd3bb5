namespace Zorvel.Shop;

/// <summary>Every piece of hero equipment.</summary>
public sealed record AllPlayerStuffConfigLists(IReadOnlyList<PlayerStuffConfigList> Lists);
