namespace Zorvel.Gameplay.Stats;

/// <summary>The damage of a kind of booster.</summary>
public sealed class BoosterDamageMultiplier(float multiplier) : ValueMultiplier(multiplier);
