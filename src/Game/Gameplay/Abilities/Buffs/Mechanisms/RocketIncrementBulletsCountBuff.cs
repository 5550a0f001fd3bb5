using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Now and then more rockets in a salvo.</summary>
public sealed class RocketIncrementBulletsCountBuff(AdditionalChanceBuffData data) : BuffComponent
{
    public override void Initialize() => Node.Need<RocketWeapon>().RocketStats.AddChanceForAdditionalRocket(data.Chance, data.Count);
}
