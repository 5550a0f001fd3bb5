using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;

namespace Zorvel.Modes.Boss;

/// <summary>Makes the boss of the boss mode, with the wounds of earlier attempts.</summary>
public sealed class BossFactory(NextBoss boss) : BaseBossFactory
{
    protected override float ReceivedDamage => boss.ReceivedDamage;

    protected override BossConfig ChooseBoss(BuiltLevel level) => boss.Level.BossConfig;
}
