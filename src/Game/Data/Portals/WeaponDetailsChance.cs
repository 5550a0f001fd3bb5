namespace Zorvel.Data;

/// <summary>The weapon details given when a draw between 0 and 100 lies below the threshold.</summary>
public sealed record WeaponDetailsChance(WeaponType WeaponType, float Chance, Vector2Int Range);
