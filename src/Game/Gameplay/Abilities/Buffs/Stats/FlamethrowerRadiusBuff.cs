using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>A longer and wider jet of fire or frost.</summary>
public sealed class FlamethrowerRadiusBuff(SingleValueBuffData data) : BuffComponent
{
    public override void Initialize()
    {
        Node.Need<AreaWeaponCollider>().MultiplySize(data.Value);
        Node.Need<FlameThrowerEffects>().MultiplySize(data.Value);
    }
}
