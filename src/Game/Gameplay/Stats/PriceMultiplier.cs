namespace Zorvel.Gameplay.Stats;

/// <summary>The price of a kind of booster.</summary>
public sealed class PriceMultiplier(float multiplier) : ValueMultiplier(multiplier);
