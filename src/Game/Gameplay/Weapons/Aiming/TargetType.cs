namespace Zorvel.Gameplay.Weapons;

/// <summary>What a weapon aims at.</summary>
public enum TargetType
{
    Booster = 0,
    RandomEnemy = 1,
    None = 2,
}
