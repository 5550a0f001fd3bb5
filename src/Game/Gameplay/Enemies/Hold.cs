namespace Zorvel.Gameplay.Enemies;

/// <summary>What keeps an enemy where it is; it is free when the last of them has ended.</summary>
[Flags]
public enum Hold
{
    None = 0,
    Stun = 1,
    Ice = 2,
}
