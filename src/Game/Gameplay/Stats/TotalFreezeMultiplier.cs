namespace Zorvel.Gameplay.Stats;

/// <summary>A frozen enemy's speed limit.</summary>
public sealed class TotalFreezeMultiplier(float multiplier) : ValueMultiplier(multiplier);
