namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Blades one after the other; all but the first deal a part of the damage.</summary>
public sealed class DoubleSawBoosterMechanism(BoosterMechanismData data, int sawsCount, float extraDamageFactor) : IBoosterMechanism
{
    private const float SpawnDelay = 0.3f;

    public void Play(BoosterPower power) =>
        data.Volley(sawsCount, SpawnDelay, index => data.Throw<SawBoosterProjectile>(power.Attack * (index == 0 ? 1 : extraDamageFactor)));
}
