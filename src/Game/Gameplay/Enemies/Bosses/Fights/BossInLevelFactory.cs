using Zorvel.Data;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Makes the boss who ends a classic level. He always comes unhurt.</summary>
public sealed class BossInLevelFactory(IZorvelRuntimeService runtimeService) : BaseBossFactory
{
    protected override BossConfig Config =>
        runtimeService.LevelTimeline.BossStage?.BossLevelConfig.BossConfig ?? throw new InvalidOperationException("The level has no boss.");

    protected override float ReceivedDamage => 0;
}
