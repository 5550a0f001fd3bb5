namespace Zorvel.Data;

/// <summary>Everything that one boss level is built from.</summary>
public class BossLevelConfig : LevelConfig;
