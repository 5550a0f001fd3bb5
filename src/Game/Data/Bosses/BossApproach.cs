namespace Zorvel.Data;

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
