/*
 * Builds one LevelContainer for each row of levels/levels.csv by joining it with the rows of the
 * same level in the stages and specials tables. The constructor groups those two tables by level
 * once; ReadLevel then settles the list of enemy kinds and reads the stages against it. That list
 * binds the result together: weights and special spawns refer to a kind by its position in it, so
 * its order must not change between ReadLevel and ReadSpecial.
 */
using System.Globalization;
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads the classic levels: their scenery, their stages and who comes in them.</summary>
internal sealed class LevelTables(
    ITableFiles files, IReadOnlyDictionary<string, WorldConfig> worlds, IReadOnlyList<EnemyConfig> enemies, TowerConfig tower)
{
    private readonly ILookup<int, SheetRow> _stages = ByLevel(files, "levels/stages.csv");
    private readonly ILookup<int, SheetRow> _specials = ByLevel(files, "levels/specials.csv");
    private readonly Dictionary<string, EnemyConfig> _enemiesByName = enemies.ToDictionary(enemy => enemy.Name);

    /// <param name="bossStages">None for levels that end with their last nest.</param>
    public List<LevelContainer> Read(BossStageTable? bossStages) => files.Open("levels/levels.csv").Read(row =>
        new LevelContainer(row.Bool("ONCE") ? LevelType.Unique : LevelType.Default, ReadLevel(row, bossStages)));

    private ZorvelLevelConfig ReadLevel(SheetRow row, BossStageTable? bossStages)
    {
        var level = row.Int("LEVEL");
        var world = row.Word("WORLD", worlds) ?? WorldConfig.None;
        // Union drops repeats and puts the kinds that only the boss stages bring at the end. The
        // same list goes to ReadStages and SimpleEnemiesList, so that positions agree.
        var kinds = KindsOf(level).Union(bossStages?.KindsOf(world) ?? []).ToList();
        var stages = ReadStages(level, kinds);
        // With boss stages, stages[^1] needs the level to have at least one stage. The tower is
        // copied by "with", so the skin of one world does not reach the other levels.
        return new ZorvelLevelConfig
        {
            Name = bossStages == null ? $"Level{level}" : $"Level{level}WithBoss",
            RoadmapConfig = new RoadmapLevelConfig
            {
                DifficultyId = row.Int("DIFFICULTY"),
                Name = row.Text("NAME"),
                LocalizedName = row.Text("TITLE"),
                RoadmapSprite = world.Drawing(row.Text("ISLAND")),
            },
            World = world,
            LevelView = world.Land(row.Text("LIGHT"), row.Text("SIGHT")),
            LevelTimeline = new LevelTimeline { StageDatas = stages, BossStage = bossStages?.After(world, stages[^1]) },
            TowerConfig = tower with { Skin = world.TowerSkin() },
            EnemyTowers = [.. (row.Json<int[]>("NESTS") ?? []).Select(world.Nest)],
            AmbientMusic = world.Ambience,
            AdditionalLevelCreaturesSound = world.Creatures,
            ThemeMusic = world.Theme,
            SimpleEnemiesList = kinds,
        };
    }

    /// <summary>Those that come in the level, so that only their looks are loaded.</summary>
    private List<EnemyConfig> KindsOf(int level)
    {
        var waves = _stages[level].SelectMany(row => ReadWeights(row).Keys);
        var specials = _specials[level].Select(row => row.Word("ENEMY", _enemiesByName));
        // Intersect yields in the order of enemies and without repeats, whatever order the tables
        // name them in.
        return enemies.Intersect(waves.Concat(specials)).WithAllTheyBring();
    }

    /// <summary>How often each kind comes, from a list such as "plain 10, runner 2".</summary>
    private Dictionary<EnemyConfig, float> ReadWeights(SheetRow row) => row.Parse("ENEMIES", _ =>
    {
        var weights = new Dictionary<EnemyConfig, float>();
        foreach (var piece in row.Texts("ENEMIES"))
        {
            if (piece.Split(' ') is not [var name, var weight] || !_enemiesByName.TryGetValue(name, out var kind))
                throw new FormatException($"'{piece}' is not a kind of enemies/kinds.csv and its weight");
            // A repeated kind fails in TryAdd; a weight of 0 is added first and then fails the
            // check after it.
            if (!weights.TryAdd(kind, float.Parse(weight, CultureInfo.InvariantCulture)) || weights[kind] <= 0)
                throw new FormatException($"{name} needs one weight, above 0");
        }
        return weights;
    }) ?? [];

    private static ILookup<int, SheetRow> ByLevel(ITableFiles files, string table) => files.Open(table).Rows.ToLookup(static row => row.Int("LEVEL"));

    /// <summary>
    /// STAGE sets the order, not the position: numbers 1, 2 and 5 give three stages at positions 0,
    /// 1 and 2.
    /// </summary>
    private List<StageData> ReadStages(int level, List<EnemyConfig> kinds) =>
    [
        .. _stages[level]
            .GroupBy(row => row.Int("STAGE"))
            .OrderBy(stage => stage.Key)
            .Select(stage => ReadStage(stage, kinds)),
    ];

    /// <summary>The first row of a stage is the stage, the others take its place after lost attempts.</summary>
    private StageData ReadStage(IEnumerable<SheetRow> rows, List<EnemyConfig> kinds)
    {
        // GroupBy keeps the order of the table, so moving a row to the top of its stage makes it
        // the main variant.
        var variants = rows.Select(row => ReadVariant(row, kinds)).ToList();
        return variants[0] with { AdditionalStages = variants[1..] };
    }

    private StageData ReadVariant(SheetRow row, List<EnemyConfig> kinds)
    {
        var weights = ReadWeights(row);
        // EnemiesProbability has one entry per kind of the level, 0 where the row does not name
        // it: with kinds plain, runner and one more, "plain 10, runner 2" gives 10, 2, 0. Specials
        // are found by level and stage, so the variants of a stage get the same ones.
        return new()
        {
            SpawnDelay = ReadDelay(row),
            EnemiesProbability = [.. kinds.Select(kind => weights.GetValueOrDefault(kind))],
            SpecialSpawns = ReadSpecials(row.Int("LEVEL"), row.Int("STAGE"), kinds),
            Distance = row.Text("DISTANCE") == "" ? StageData.DefaultDistance : row.Float("DISTANCE"),
            SpawnOnlySpecials = row.Bool("ONLY_SPECIALS"),
        };
    }

    private static Curve ReadDelay(SheetRow row)
    {
        var keys = row.Json<float[][]>("DELAY") ?? [];
        // The pattern check must come before the Zip, which reads key[0] and would fail on an
        // empty key. Equal seconds are refused too.
        if (keys.Length == 0 || keys.Any(key => key is not [>= 0, > 0]) || keys.Zip(keys.Skip(1)).Any(pair => pair.First[0] >= pair.Second[0]))
            row.Fatal("DELAY", "a list of rising seconds and delays above 0 is needed, such as [[0, 3], [20, 1.5]]");

        var curve = new Curve();
        // Keys of another length are left out so that key[0] and key[1] exist even if Fatal
        // returns.
        foreach (var key in InBeat(row, [.. keys.Where(static key => key.Length == 2)]))
            curve.Add(key[0], key[1]);
        return curve;
    }

    /// <summary>What is said of the first beat holds for each that ends before the next key.</summary>
    private static IEnumerable<float[]> InBeat(SheetRow row, float[][] keys)
    {
        var beat = row.Float("BEAT");
        if (beat == 0)
            return keys;
        var first = keys.TakeWhile(key => key[0] < beat).ToList();
        if (first.Count == 0 || first.Count == keys.Length)
        {
            row.Fatal("BEAT", "DELAY must begin in the first beat and go on after the last");
            return keys;
        }
        // Floats would lose the last of six beats of 7.3 seconds before second 43.8.
        var beats = (int)((decimal)keys[first.Count][0] / (decimal)beat);
        // With a beat of 10 and keys at 0, 5 and 35, beats is 3: keys come at 0, 5, 10, 15, 20 and
        // 25, then the one at 35. The unfinished beat from 30 to 35 gets none of its own.
        return Enumerable.Range(0, beats)
            .SelectMany(number => first.Select(key => new[] { number * beat + key[0], key[1] }))
            .Concat(keys[first.Count..]);
    }

    /// <summary>
    /// ReadSpecial runs once per row and its result is repeated: PACK 3 gives three entries, and 0
    /// or less gives one.
    /// </summary>
    private List<SpecialSpawn> ReadSpecials(int level, int stage, List<EnemyConfig> kinds) =>
    [
        .. _specials[level]
            .Where(row => row.Int("STAGE") == stage)
            .SelectMany(row => Enumerable.Repeat(ReadSpecial(row, kinds), Math.Max(row.Int("PACK"), 1))),
    ];

    /// <summary>
    /// IndexOf gives -1 for a kind that is not in the list; KindsOf adds the enemies of the
    /// specials so that they can be found.
    /// </summary>
    private SpecialSpawn ReadSpecial(SheetRow row, List<EnemyConfig> kinds) => new()
    {
        SpawnType = row.Member<SpecialSpawnType>("COMES_BY"),
        Index = kinds.IndexOf(row.Word("ENEMY", _enemiesByName)),
        MaxCountOnScene = row.Int("MOST"),
        Delay = row.Float("DELAY"),
        DistanceMin = row.Float("FROM"),
        DistanceMax = row.Float("TO"),
    };
}
