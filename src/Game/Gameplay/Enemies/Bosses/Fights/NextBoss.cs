using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Levels;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The boss who waits in the boss mode. He keeps his wounds from one attempt to the next.</summary>
public sealed class NextBoss(
    LevelSequenceService levelSequenceService, GeneralProgressService generalProgressService, IBossConfigService bossConfigService,
    IBossProgress bossProgress)
{
    /// <summary>How many were beaten before him.</summary>
    public int Index => generalProgressService.BossLevelGlobalIndex;

    /// <summary>As the player counts.</summary>
    public int Number => generalProgressService.BossLevelShowNumber;

    public BossLevelConfig Level => levelSequenceService.Current().GetBossLevel(Index).LevelConfig;

    public float MaxHealth => Level.BossConfig.Health(Index, bossConfigService.GetBossMaxHpLevel());

    /// <summary>Never all of his health, even if he has been made weaker since: somebody must still fell him.</summary>
    public float ReceivedDamage => Math.Max(Math.Min(bossProgress.BossReceivedDamage, MaxHealth - 1), 0);
}

/// <summary>The level in which he waits.</summary>
public sealed class NextBossLevel(NextBoss boss) : INextLevel
{
    public (LevelConfig Config, LevelTimeline Timeline) ChooseLevel() => (boss.Level, boss.Level.LevelTimeline);
}
