namespace Zorvel.Data;

/// <summary>The pieces of one equipment kind, by rarity.</summary>
public sealed record PlayerStuffConfigList(PlayerStuffType StuffType, IReadOnlyList<PlayerStuffConfig> Configs);
