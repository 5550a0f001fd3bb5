using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Waves one after the other, all at one pace; all but the first deal a part of the damage.</summary>
public sealed class MultipleShockerBoosterMechanism(BoosterMechanismData data, float extraDamageFactor) : IBoosterMechanism
{
    private const float SpawnDelay = 0.2f;

    public void Play(BoosterPower power)
    {
        var randomFactor = RandomExtensions.GetRandom(0.8f, 1.3f);
        data.Volley(data.Count, SpawnDelay, index => data
            .Throw<ShockerBoosterProjectile>(power.Attack * (index == 0 ? 1 : extraDamageFactor))
            .Fly(data.BlockWeapon.TowerTransform!, randomFactor));
    }
}
