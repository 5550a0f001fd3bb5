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
