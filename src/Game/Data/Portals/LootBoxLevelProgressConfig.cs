namespace Zorvel.Data;

/// <summary>How many rolls fill each portal level.</summary>
public sealed record LootBoxLevelProgressConfig(IReadOnlyList<LootBoxData> LootBoxProgressData);
