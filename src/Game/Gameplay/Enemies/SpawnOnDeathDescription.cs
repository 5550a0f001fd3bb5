namespace Zorvel.Gameplay.Enemies;

/// <summary>Tells that others come out of the enemy when it dies, and where they land.</summary>
public sealed class SpawnOnDeathDescription : Component
{
    public required IReadOnlyList<SpawnPointDescription> SpawnPoints { get; init; }
}
