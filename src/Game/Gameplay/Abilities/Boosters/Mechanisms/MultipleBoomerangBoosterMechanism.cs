using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Boomerangs that rise and dip by turns; the extra ones come last and deal a part of the damage.</summary>
public sealed class MultipleBoomerangBoosterMechanism(BoosterMechanismData data, float extraDamageFactor, int extraBulletsCount)
    : IBoosterMechanism
{
    private const float SpawnDelay = 0.08f;

    public void Play(BoosterPower power)
    {
        var firstDips = RandomExtensions.GetRandom();
        data.Volley(data.Count, SpawnDelay, index => data
            .Throw<BoomerangBoosterProjectile>(power.Attack * (index < data.Count - extraBulletsCount ? 1 : extraDamageFactor))
            .Fly(data.BlockWeapon.TowerTransform!, index, isReflected: firstDips == (index % 2 == 0),
                seconds: 1 / data.BlockWeapon.WeaponRandomSpeed - index * SpawnDelay));
    }
}
