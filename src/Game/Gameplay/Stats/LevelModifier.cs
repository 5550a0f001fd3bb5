namespace Zorvel.Gameplay.Stats;

/// <summary>What a weapon's level and stage give to its attack.</summary>
public sealed class LevelModifier(float val) : FlatModifier(val);
