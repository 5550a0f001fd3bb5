/*
 * Builds one level for each boss, in the order given, by joining the boss to his world and to the
 * tower settings that all these levels share.
 */
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Each boss is fought in his own world, under its darker sky.</summary>
internal static class BossLevels
{
    private const string Light = "sky-2";

    /// <summary>
    /// A boss whose world is not in the dictionary gets WorldConfig.None, so he still has his place
    /// in the list.
    /// </summary>
    public static List<LevelBossContainer> Of(IEnumerable<BossConfig> bosses, IReadOnlyDictionary<string, WorldConfig> worlds, TowerConfig tower) =>
        [.. bosses.Select(boss => new LevelBossContainer(LevelType.Default, LevelOf(boss, worlds.GetValueOrDefault(boss.World, WorldConfig.None), tower)))];

    private static BossLevelConfig LevelOf(BossConfig boss, WorldConfig world, TowerConfig tower) => new()
    {
        Name = boss.Name,
        BossConfig = boss,
        RoadmapConfig = new RoadmapLevelConfig { DifficultyId = 1, Name = boss.Name, LocalizedName = boss.BossName },
        World = world,
        LevelView = world.Land(Light),
        TowerConfig = tower,
        SimpleEnemiesList = boss.Minion is { } minion ? new[] { minion }.WithAllTheyBring() : [],
    };
}
