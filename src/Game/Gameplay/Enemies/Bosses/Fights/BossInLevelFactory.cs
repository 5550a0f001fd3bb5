using Zorvel.Data;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Makes the boss who ends a classic level. He always comes unhurt.</summary>
public sealed class BossInLevelFactory : BaseBossFactory
{
    protected override BossConfig ChooseBoss(BuiltLevel level) =>
        level.LevelTimeline.BossStage?.BossLevelConfig.BossConfig ?? throw new InvalidOperationException("The level has no boss.");

    protected override float ReceivedDamage => 0;
}
