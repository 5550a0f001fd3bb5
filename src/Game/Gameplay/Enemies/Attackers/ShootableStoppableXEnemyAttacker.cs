namespace Zorvel.Gameplay.Enemies;

/// <summary>Stops only sideways, so that several stand on each other and drop when the lowest falls.</summary>
public sealed class ShootableStoppableXEnemyAttacker : ShootableEnemyAttacker
{
    protected override void StoppedFreeze() => StayForGood(Freeze.X);
}
