/*
 * Passes its value once to the rocket stats of the launcher on the same node.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Wider explosions.</summary>
public sealed class RocketRadiusBuff(SingleValueBuffData data) : BuffComponent
{
    public override void Initialize() => Node.Need<RocketWeapon>().RocketStats.ChangeRadius(data.Value);
}
