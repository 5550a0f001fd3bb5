using Zorvel.Gameplay.Level;

namespace Zorvel.Config;

/// <summary>One classic level of a sequence.</summary>
public sealed record LevelContainer(LevelType LevelType, LevelConfig LevelConfig);
