using Zorvel.Gameplay.Enemies;

namespace Zorvel.Gameplay.Level;

/// <summary>A classic level, with the kinds of enemy that its timeline names by number.</summary>
public sealed class ZorvelLevelConfig : LevelConfig
{
    public IReadOnlyList<EnemyConfig> SimpleEnemiesList { get; init; } = [];
}
