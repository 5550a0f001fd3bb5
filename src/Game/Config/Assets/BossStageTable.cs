using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads how the levels of each world end where bosses are fought inside them.</summary>
internal sealed class BossStageTable
{
    private readonly Dictionary<string, Ending> _endings = [];

    public BossStageTable(ITableFiles files, IEnumerable<LevelBossContainer> bossLevels)
    {
        var levels = bossLevels.Select(static level => level.LevelConfig).ToDictionary(static level => level.Name);
        foreach (var row in files.Open("levels/boss-stages.csv").Rows)
        {
            if (row.Word("BOSS", levels) is { } level)
                _endings[level.BossConfig.World] = ReadEnding(row, level);
        }
    }

    /// <summary>Those whom the world's boss brings along.</summary>
    public IEnumerable<EnemyConfig> KindsOf(WorldConfig world) => _endings.GetValueOrDefault(world.Name)?.Level.SimpleEnemiesList ?? [];

    /// <param name="world">Without a row, its levels end with their last nest.</param>
    /// <param name="lastStage">The wave and the escort are of its kinds.</param>
    public BossStage? After(WorldConfig world, StageData lastStage)
    {
        return _endings.GetValueOrDefault(world.Name) is not { } ending ? null : new BossStage
        {
            BossLevelConfig = ending.Level,
            PreBossSpawnTime = ending.WaveSeconds,
            PreBossStageData = Every(ending.WaveDelay),
            BossStageData = ending.EscortDelay is { } delay ? Every(delay) : null,
        };

        StageData Every(float seconds)
        {
            var delay = new Curve();
            delay.Add(0, seconds);
            return new StageData { SpawnDelay = delay, EnemiesProbability = lastStage.EnemiesProbability };
        }
    }

    private static Ending ReadEnding(SheetRow row, BossLevelConfig level) => new(
        new BossLevelConfig
        {
            Name = level.Name, LevelView = level.LevelView, SimpleEnemiesList = level.SimpleEnemiesList,
            BossConfig = Weakened(level.BossConfig, row),
        },
        row.Float("WAVE_SECONDS"), row.Float("WAVE_DELAY"), row.Text("ESCORT_DELAY") == "" ? null : row.Float("ESCORT_DELAY"));

    /// <summary>In his own mode he is worn down over many attempts; here he must fall in one, to what the nests have left of the tower.</summary>
    private static BossConfig Weakened(BossConfig boss, SheetRow row) => boss with
    {
        StartHealth = row.Float("HEALTH"),
        UpCoef = row.Float("HEALTH_GROWTH"),
        Attack = boss.Attack * row.Float("ATTACK_SHARE"),
        BulletDamage = boss.BulletDamage * row.Float("ATTACK_SHARE"),
    };

    private sealed record Ending(BossLevelConfig Level, float WaveSeconds, float WaveDelay, float? EscortDelay);
}
