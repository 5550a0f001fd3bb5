namespace Zorvel.Gameplay.Level;

/// <summary>One point of a <see cref="SpawnDelayCurve"/>, in seconds.</summary>
public readonly record struct SpawnDelayKey(float Time, float Delay);
