using Zorvel.Config;
using Zorvel.Gameplay.Level;

namespace Zorvel.Modes.Boss;

/// <summary>Builds the level of the next boss.</summary>
public sealed class BossLevelFactory(IZorvelBossRuntimeService runtimeService, NextBoss boss) : BaseLevelFactory
{
    protected override void Choose(LevelSequence sequence)
    {
        runtimeService.LevelConfig = boss.Level;
        runtimeService.LevelTimeline = boss.Level.LevelTimeline;
    }
}
