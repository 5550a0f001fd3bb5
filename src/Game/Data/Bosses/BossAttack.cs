namespace Zorvel.Data;

/// <summary>What goes with the clip of one attack of a boss.</summary>
/// <param name="SoundDelay">Seconds into the clip, so that the bang falls on the blow.</param>
/// <param name="DelayAfterAttack">Seconds of rest after the clip.</param>
public sealed record BossAttack(SoundType SoundType, float SoundDelay, float DelayAfterAttack);
