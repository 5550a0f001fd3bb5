using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Modes.Boss;

/// <summary>Makes the boss of the boss mode, with the wounds of earlier attempts.</summary>
public sealed class BossFactory(IZorvelBossRuntimeService runtimeService, NextBoss boss) : BaseBossFactory
{
    protected override BossConfig Config => runtimeService.LevelConfig.BossConfig;

    protected override float ReceivedDamage => boss.ReceivedDamage;
}
