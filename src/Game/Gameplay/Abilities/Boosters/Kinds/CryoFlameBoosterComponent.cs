using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Lengthens the frost across the whole road.</summary>
public sealed class CryoFlameBoosterComponent : BlockWeaponBoosterComponent
{
    public required AreaWeaponCollider AreaWeaponCollider { get; init; }

    public float BoosterColliderSize { get; init; } = 15;

    public override async Task<bool> Activate(BoosterType type)
    {
        var usualSize = AreaWeaponCollider.ColliderSize;
        AreaWeaponCollider.SetSize(usualSize with { X = BoosterColliderSize });
        if (!await base.Activate(type))
            return false;
        AreaWeaponCollider.SetSize(usualSize);
        return true;
    }
}

/// <summary>The burst of icebergs beside it, with which the cryo gun's booster begins.</summary>
public sealed class CryoBoosterParticleSpawner : Component
{
    public required ParticleSystem Icebergs { get; init; }

    /// <summary>Called by the wind-up. The bergs stand upright, wherever the gun points.</summary>
    public void PlayIcebergParticle()
    {
        Icebergs.Turn = Angles.Between(Icebergs.Node.Rotation, 0);
        Icebergs.Restart();
    }
}

/// <summary>Lets ice grow where the particles beside it fall on the road.</summary>
public sealed class CryoBoosterParticleCollideChecker : Component
{
    protected override void OnStart()
    {
        var weapon = Node.GetInParents<CryoFlameWeapon>()!;
        Node.Need<ParticleSystem>().Collided += (_, points) => weapon.SpawnGroundHitHole(points[0]);
    }
}
