using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The numbers of a launcher that buffs change.</summary>
public sealed class RocketSpecialStats(float startRadius, int startRocketsCount)
{
    private float _chanceForAdditionalRocket = 1;
    private int _additionalRocketsCount;

    public float RadiusMultiplier { get; private set; } = 1;

    public float AttackRadius => startRadius * RadiusMultiplier;

    /// <summary>How many rockets the next salvo has.</summary>
    public int RollRocketsCount() => startRocketsCount + CalculateAdditionalRockets();

    public void ChangeRadius(float value) => RadiusMultiplier = value;

    /// <summary>In place of the chance so far.</summary>
    public void AddChanceForAdditionalRocket(float chance, int rocketCount) =>
        (_chanceForAdditionalRocket, _additionalRocketsCount) = (chance, rocketCount);

    private int CalculateAdditionalRockets() =>
        RandomExtensions.GetRandom(0f, 1f) <= _chanceForAdditionalRocket ? _additionalRocketsCount : 0;
}
