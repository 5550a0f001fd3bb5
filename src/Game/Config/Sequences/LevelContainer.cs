using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>One classic level of a sequence.</summary>
public sealed record LevelContainer(LevelType LevelType, LevelConfig LevelConfig);
