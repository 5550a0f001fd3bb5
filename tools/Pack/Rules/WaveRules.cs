/*
 * Checks which enemies the levels bring. Check walks the stage and special tables by row number;
 * LevelOf finds the level of a row or complains, and only a row with a valid level and stage goes
 * on to CheckStage or CheckSpecial. Both use CheckHome to hold an enemy to the level's world.
 * CheckNewKinds comes last and follows the whole level list in order.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Pack.Rules;

/// <summary>Every row of the waves can happen, and levels bring the kinds of their own world, a few at a time.</summary>
internal static class WaveRules
{
    private const string Levels = "levels/levels.csv";
    private const string Stages = "levels/stages.csv";
    private const string Specials = "levels/specials.csv";
    private const string Kinds = "enemies/kinds.csv";
    private const int MostNewKinds = 2;

    public static void Check(Configs configs, Complaints complaints)
    {
        var assets = configs.Get<ConfigAssets>();
        // Cast throws if a level has a config of another type.
        var levels = assets.Levels.Select(container => container.LevelConfig).Cast<ZorvelLevelConfig>().ToList();
        foreach (var index in Enumerable.Range(0, complaints.Texts(Stages, "LEVEL").Count()))
        {
            if (LevelOf(Stages, index, levels, complaints) is { } level)
                CheckStage(index, level, complaints);
        }
        foreach (var index in Enumerable.Range(0, complaints.Texts(Specials, "LEVEL").Count()))
        {
            if (LevelOf(Specials, index, levels, complaints) is { } level)
                CheckSpecial(index, level, complaints);
        }

        CheckNewKinds(levels, assets.Enemies, complaints);
    }

    /// <summary>None if the row names a level or a stage that there isn't.</summary>
    private static LevelConfig? LevelOf(string table, int index, List<ZorvelLevelConfig> levels, Complaints complaints)
    {
        var row = complaints.Row(table, index);
        // LEVEL counts from 1 and STAGE from 0. ElementAtOrDefault gives null for an index on
        // either side of the list, so LEVEL 0, looked up at -1, is a complaint and not an
        // exception.
        if (levels.ElementAtOrDefault(row.Int("LEVEL") - 1) is not { } level)
            complaints.Cell(table, index, "LEVEL", $"levels.csv has no level {row.Text("LEVEL")}");
        else if (level.EnemyTowers.ElementAtOrDefault(row.Int("STAGE")) == null)
            complaints.Cell(table, index, "STAGE", $"the level's nests make stages 0 to {level.EnemyTowers.Count - 1}");
        else
            return level;
        return null;
    }

    private static void CheckStage(int index, LevelConfig level, Complaints complaints)
    {
        var row = complaints.Row(Stages, index);
        var kinds = row.Texts("ENEMIES");
        if (kinds.Length == 0 && !row.Bool("ONLY_SPECIALS"))
            complaints.Cell(Stages, index, "ENEMIES", "nobody comes");
        // Only the first word of an entry names the kind.
        foreach (var kind in kinds)
            CheckHome(kind.Split(' ')[0], level, Stages, index, "ENEMIES", complaints);
    }

    private static void CheckSpecial(int index, LevelConfig level, Complaints complaints)
    {
        var row = complaints.Row(Specials, index);
        CheckHome(row.Text("ENEMY"), level, Specials, index, "ENEMY", complaints);
        // Enemies that do not come by distance need MOST and DELAY, and a PACK of 4 with a MOST of
        // 3 is refused. The return keeps them from the distance rules below, where FROM and TO
        // count instead.
        if (row.Member<SpecialSpawnType>("COMES_BY") != SpecialSpawnType.Distance)
        {
            foreach (var column in ((string[])["MOST", "DELAY"]).Where(column => row.Float(column) <= 0))
                complaints.Cell(Specials, index, column, $"who comes by the clock needs a {column} above 0");
            if (row.Int("PACK") > row.Int("MOST"))
                complaints.Cell(Specials, index, "PACK", "it never comes whole: MOST must be at least PACK");
            return;
        }

        if (row.Int("STAGE") > 0)
            complaints.Cell(Specials, index, "STAGE", "who jumps to a checkpoint begins this stage at another place: only the first has enemies by distance");
        if (row.Float("TO") <= row.Float("FROM"))
            complaints.Cell(Specials, index, "TO", "it never comes: TO must be above FROM");
    }

    /// <summary>A guest would keep the pictures of a third world in memory.</summary>
    private static void CheckHome(string kind, LevelConfig level, string table, int index, string column, Complaints complaints)
    {
        var place = complaints.IndexOf(Kinds, "KIND", kind);
        // A kind missing from the table has a negative place and is passed over, as there is no
        // row to read. The slash keeps a world from matching another whose name merely starts the
        // same.
        if (place >= 0 && level.World != WorldConfig.None && !complaints.Row(Kinds, place).Text("LOOK").StartsWith($"{level.World.Name}/", StringComparison.Ordinal))
            complaints.Cell(table, index, column, $"{kind} does not live in {level.World.Name}");
    }

    private static void CheckNewKinds(List<ZorvelLevelConfig> levels, IReadOnlyList<EnemyConfig> kinds, Complaints complaints)
    {
        var met = new HashSet<string>();
        foreach (var (index, level) in levels.Index())
        {
            // met.Add both filters and remembers: it is true only for a kind not seen before. If
            // level 1 brings A and B and level 2 brings A, C, D and E, three are new and level 2
            // is reported. ToList runs the filter to the end, so later levels find the set
            // complete.
            if (level.SimpleEnemiesList.Select(kind => kind.Name).Where(met.Add).ToList() is { Count: > MostNewKinds } news)
                complaints.Cell(Levels, index, "LEVEL", $"more than {MostNewKinds} kinds are new here: {string.Join(", ", news)}");
        }
        // Must follow the loop, as only then does met hold the kinds of all levels.
        foreach (var kind in kinds.Where(kind => !met.Contains(kind.Name)))
            complaints.Cell(Kinds, complaints.IndexOf(Kinds, "KIND", kind.Name), "KIND", $"{kind.Name} comes in no level");
    }
}
