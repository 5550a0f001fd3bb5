using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>One boss level of a sequence.</summary>
public sealed record LevelBossContainer(LevelType LevelType, BossLevelConfig LevelConfig);
