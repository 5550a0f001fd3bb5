namespace Zorvel.Gameplay.Stats;

/// <summary>What worn equipment gives to the hero's attack.</summary>
public sealed class StuffModifier(float val) : FlatModifier(val);
