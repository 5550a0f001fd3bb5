/*
 * Turns the boss tables into settings, and those settings into levels. Read groups the attack rows
 * by boss and hands each boss row, with its group, to ReadBoss, which finds world and minion by
 * name; enemies and worlds must therefore be read first. BossLevels.Of then joins each finished
 * boss to his world and to a tower in that world's skin. Missing or misnumbered attacks are
 * reported through Fatal on the row concerned.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;
using Zorvel.Framework;

namespace Zorvel.Config;

/// <summary>Reads the bosses and their attacks.</summary>
internal static class BossTables
{
    public static List<BossConfig> Read(ITableFiles files, IReadOnlyList<EnemyConfig> enemies, IReadOnlyDictionary<string, WorldConfig> worlds)
    {
        // ToDictionary throws on a repeated key, so the enemies passed in must have unique names.
        var kinds = enemies.ToDictionary(static kind => kind.Name);
        // A lookup gives an empty group for an unknown key, so a boss without attack rows gets as
        // far as the check in ReadAttacks, which names the trouble.
        var attacks = files.Open("enemies/boss-attacks.csv").Rows.ToLookup(static row => row.Text("BOSS"));
        return files.Open("enemies/bosses.csv").Read(row => ReadBoss(row, attacks[row.Text("BOSS")], kinds, row.Word("WORLD", worlds) ?? WorldConfig.None));
    }

    private static BossConfig ReadBoss(SheetRow row, IEnumerable<SheetRow> attacks, Dictionary<string, EnemyConfig> kinds, WorldConfig world) => new()
    {
        Name = row.Text("BOSS"),
        World = world.Name,
        BossName = $"ui/boss-name/{world.Name}",
        BossIconContainer = new(new AssetReference<Sprite>($"worlds/{world.Name}/boss-icon")),
        BossPrefabContainer = AddressableLoadContainerSceneObject.At($"BossTemplates/{row.Text("BOSS")}"),
        PosterContainer = AddressableLoadContainerSceneObject.At($"BossPosters/Of/{world.Name}"),
        StartHealth = row.Float("HEALTH"),
        UpCoef = row.Float("HEALTH_GROWTH"),
        Attack = row.Float("ATTACK"),
        AttackCoeff = row.Float("ATTACK_GROWTH"),
        BulletDamage = row.Float("BULLET"),
        Approach = ReadApproach(row),
        Attacks = ReadAttacks(row, attacks),
        DeathSound = Sound(row, "DEATH_SOUND"),
        FadesSounds = row.Bool("FADES_SOUNDS"),
        Minion = row.Text("MINION") == "" ? null : row.Word("MINION", kinds),
    };

    private static BossApproach ReadApproach(SheetRow row) => new(row.Float("SPEED"), row.Float("STOPS_AT"), row.Float("READY_AFTER"))
    {
        EntrySound = Sound(row, "ENTRY_SOUND"), EngineSound = Sound(row, "ENGINE_SOUND"), ArrivalSound = Sound(row, "ARRIVAL_SOUND"),
    };

    private static List<BossAttack> ReadAttacks(SheetRow boss, IEnumerable<SheetRow> rows)
    {
        var attacks = new List<BossAttack>();
        foreach (var row in rows)
        {
            // The count of attacks read so far is the number this row must bear. Rows numbered 0,
            // 1, 3 are reported at the third, which must be 2, so the rows of a boss have to stand
            // in order without gaps or repeats.
            if (row.Int("ATTACK") != attacks.Count)
                row.Fatal("ATTACK", $"the attacks of a boss are counted from 0; this one must be {attacks.Count}");
            attacks.Add(new BossAttack(Sound(row, "SOUND"), row.Float("SOUND_DELAY"), row.Float("PAUSE")));
        }
        if (attacks.Count == 0)
            boss.Fatal("BOSS", "he has no row in boss-attacks.csv");
        return attacks;
    }

    /// <summary>
    /// An empty cell becomes None before Member is asked to read it, which makes every sound column
    /// of a boss optional.
    /// </summary>
    private static SoundType Sound(SheetRow row, string column) => row.Text(column) == "" ? SoundType.None : row.Member<SoundType>(column);
}

/// <summary>Each boss is fought in his own world, under its darker sky.</summary>
internal static class BossLevels
{
    private const string Light = "sky-2";

    public static List<LevelBossContainer> Of(IEnumerable<BossConfig> bosses, IReadOnlyDictionary<string, WorldConfig> worlds, TowerConfig tower) =>
        [.. bosses.Select(boss => new LevelBossContainer(LevelType.Default, LevelOf(boss, worlds.GetValueOrDefault(boss.World, WorldConfig.None), tower)))];

    /// <summary>
    /// The with expression makes a copy of the tower, so one world's skin does not reach the
    /// settings that the other levels are built from.
    /// </summary>
    private static BossLevelConfig LevelOf(BossConfig boss, WorldConfig world, TowerConfig tower) => new()
    {
        Name = boss.Name,
        BossConfig = boss,
        RoadmapConfig = new RoadmapLevelConfig { DifficultyId = 1, Name = boss.Name, LocalizedName = boss.BossName },
        World = world,
        LevelView = world.Land(Light),
        TowerConfig = tower with { Skin = world.TowerSkin() },
        SimpleEnemiesList = boss.Minion is { } minion ? new[] { minion }.WithAllTheyBring() : [],
    };
}
