using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Now and then more balls of plasma in a shot.</summary>
public sealed class PlasmaGunAdditionalRandomBulletBuff(AdditionalChanceBuffData data) : BuffComponent
{
    public override void Initialize() => Node.Need<PlasmaGunWeapon>().PlasmaGunBulletsHolder.SetAdditionalBulletsCount(data.Count, data.Chance);
}
