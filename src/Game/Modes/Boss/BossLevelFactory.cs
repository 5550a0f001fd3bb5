using Zorvel.Data;
using Zorvel.Gameplay.Level;

namespace Zorvel.Modes.Boss;

/// <summary>Builds the level of the next boss.</summary>
public sealed class BossLevelFactory(NextBoss boss) : BaseLevelFactory
{
    public override (LevelConfig Config, LevelTimeline Timeline) ChooseLevel()
    {
        var config = boss.Level;
        return (config, config.LevelTimeline);
    }
}
