namespace Zorvel.Gameplay.Enemies;

/// <summary>How an enemy hurts its targets.</summary>
public enum AttackMode
{
    Close = 0,
    Distance = 1,
    Additive = 2,
    Medusa = 4,
}
