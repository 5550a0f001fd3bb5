using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Lets ice grow where the particles beside it fall on the road.</summary>
public sealed class CryoBoosterParticleCollideChecker : Component
{
    protected override void OnStart()
    {
        var weapon = Node.GetInParents<CryoFlameWeapon>()!;
        Node.Need<ParticleSystem>().Collided += (_, points) => weapon.SpawnGroundHitHole(points[0]);
    }
}
