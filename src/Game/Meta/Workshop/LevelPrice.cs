namespace Zorvel.Meta.Workshop;

/// <summary>What a level of a weapon kind costs.</summary>
public readonly record struct LevelPrice(LevelCost Details, LevelCost Gears, LevelCost Gems);
