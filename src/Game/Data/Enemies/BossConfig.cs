using Zorvel.Framework;

namespace Zorvel.Data;

/// <summary>One boss: who he is, how strong he grows, and how he comes and fights.</summary>
public sealed record BossConfig
{
    /// <summary>His name in the tables.</summary>
    public required string Name { get; init; }

    /// <summary>The world that he rules.</summary>
    public required string World { get; init; }

    /// <summary>The key of the name that players read.</summary>
    public required string BossName { get; init; }

    public required AddressableLoadContainerSprite BossIconContainer { get; init; }

    public required AddressableLoadContainerSceneObject BossPrefabContainer { get; init; }

    /// <summary>Shows him before his world.</summary>
    public required AddressableLoadContainerSceneObject PosterContainer { get; init; }

    public float StartHealth { get; init; }

    /// <summary>By what the health grows with each step.</summary>
    public float UpCoef { get; init; } = 1;

    /// <summary>By what blows at the hero and bullets grow with each step.</summary>
    public float AttackCoeff { get; init; } = 1;

    /// <summary>Of one check during a blow. Against blocks it never grows.</summary>
    public float Attack { get; init; }

    public float BulletDamage { get; init; }

    public required BossApproach Approach { get; init; }

    /// <summary>By their numbers.</summary>
    public required IReadOnlyList<BossAttack> Attacks { get; init; }

    public SoundType DeathSound { get; init; }

    /// <summary>His noise dies away with him instead of breaking off.</summary>
    public bool FadesSounds { get; init; }

    /// <summary>Whom he brings along, if anybody; the list of each level that he fights in must hold this kind.</summary>
    public EnemyConfig? Minion { get; init; }

    public float Health(int levelShowNumber, int lockProgressLevel) => Grown(StartHealth, UpCoef, levelShowNumber, lockProgressLevel);

    public float FormulaAttack(int levelShowNumber, int lockProgressLevel) => Grown(Attack, AttackCoeff, levelShowNumber, lockProgressLevel);

    public float GetBulletDamage(int levelShowNumber, int lockProgressLevel) =>
        Grown(BulletDamage, AttackCoeff, levelShowNumber, lockProgressLevel);

    private static float Grown(float start, float growth, int step, int lastStep) => start * MathF.Pow(growth, Math.Min(step, lastStep));
}

/// <summary>How a boss comes up to the tower.</summary>
/// <param name="Speed">Units a second.</param>
/// <param name="Distance">How far from the tower he stops.</param>
/// <param name="DelayBeforeReady">Seconds from his arrival until the fight begins.</param>
public sealed record BossApproach(float Speed, float Distance, float DelayBeforeReady)
{
    /// <summary>Heard once, when he sets out.</summary>
    public SoundType EntrySound { get; init; }

    /// <summary>Heard from then on, as long as he lives.</summary>
    public SoundType EngineSound { get; init; }

    public SoundType ArrivalSound { get; init; }
}

/// <summary>What goes with the clip of one attack of a boss.</summary>
/// <param name="SoundDelay">Seconds into the clip, so that the bang falls on the blow.</param>
/// <param name="DelayAfterAttack">Seconds of rest after the clip.</param>
public sealed record BossAttack(SoundType SoundType, float SoundDelay, float DelayAfterAttack);
