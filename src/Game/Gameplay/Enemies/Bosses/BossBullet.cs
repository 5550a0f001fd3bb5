using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Enemies;

/// <summary>A bullet that flies the other way: it hits blocks and the hero.</summary>
public sealed class BossBullet : Bullet
{
    protected override WeaponLayersType Layers => WeaponLayersType.playerTower;
}
