/*
 * Cross-checks the worlds and levels tables against the loaded configs and the drawings, tunes and
 * texts at hand, and files what is missing as a complaint on a table cell. Check goes first
 * through the worlds, then the levels, then the level titles. Presence is tested here, while
 * DrawingRules is handed the drawings for its own checks. Nothing is returned: the outcome gathers
 * in the Complaints object passed along.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Services.Effects;

namespace Zorvel.Pack.Rules;

/// <summary>A world has all that its land, its nests and its music need, and each level names what its world has.</summary>
internal static class WorldRules
{
    private const string Worlds = "levels/worlds.csv";
    private const string Levels = "levels/levels.csv";

    /// <summary>
    /// A name added here makes a drawing of that name required in every world, and also sends its
    /// "-2" and "-lights" variants to CheckStrip.
    /// </summary>
    private static readonly string[] Strips = ["far", "middle", "near", "road", "front", "below"];

    public static void Check(Configs configs, Complaints complaints)
    {
        var assets = configs.Get<ConfigAssets>();
        foreach (var world in assets.Worlds.Values)
        {
            var index = complaints.IndexOf(Worlds, "WORLD", world.Name);
            CheckLand(world, index, complaints);
            CheckTune(world.Theme, "THEME", index, assets, complaints);
            CheckTune(world.Ambience, "AMBIENCE", index, assets, complaints);
            // The name must match a declared effect exactly, including its case.
            if (!Enum.GetNames<EffectName>().Contains(world.NestExplosion))
                complaints.Cell(Worlds, index, "NEST_EXPLOSION", $"there is no effect {world.NestExplosion}");
            if (complaints.IndexOf(Levels, "WORLD", world.Name) < 0)
                complaints.Cell(Worlds, index, "WORLD", $"no level is played in {world.Name}");
        }

        // Numbering comes before any level is skipped, because the index also picks the row in the
        // levels table. The configs must therefore stand in the order of the rows.
        foreach (var (index, level) in assets.Levels.Select(container => container.LevelConfig).Index())
        {
            // A level whose world is not among the loaded ones is passed over here without a
            // complaint.
            if (assets.Worlds.ContainsKey(level.World.Name))
                CheckLevel(level, index, complaints);
        }

        foreach (var (index, title) in complaints.Texts(Levels, "TITLE").Index().Where(title => !complaints.Content.HasText(title.Item)))
            complaints.Cell(Levels, index, "TITLE", $"there is no text {title}");
    }

    private static void CheckLand(WorldConfig world, int index, Complaints complaints)
    {
        foreach (var drawing in Strips.Append(DrawingRules.SightStrip).Append(WorldConfig.Dress).Select(world.Drawing).Concat(world.Scraps))
            Need(drawing, Worlds, index, "WORLD", complaints);
        DrawingRules.CheckDress(world, complaints);
        // Each name gives four calls: "far" leads to far, far-lights, far-2 and far-2-lights. Only
        // the plain name went through Need above.
        foreach (var strip in Strips.Concat(Strips.Select(static strip => $"{strip}-2")))
        {
            DrawingRules.CheckStrip(world, strip, complaints);
            DrawingRules.CheckStrip(world, $"{strip}-lights", complaints);
        }
    }

    private static void CheckTune(MusicSoundType music, string column, int index, ConfigAssets assets, Complaints complaints)
    {
        // Music without a row in Sounds passes silently; a complaint needs a row whose tune cannot
        // be read.
        if (assets.Sounds.FirstOrDefault(sound => sound.Type == $"{music}") is { } row && complaints.Content.Read($"Music/{row.AudioClip}.tune") == null)
            complaints.Cell(Worlds, index, column, $"there is no tune {row.AudioClip}");
    }

    private static void CheckLevel(LevelConfig level, int index, Complaints complaints)
    {
        var (world, row) = (level.World, complaints.Row(Levels, index));
        Need(world.Drawing(row.Text("LIGHT")), Levels, index, "LIGHT", complaints);
        DrawingRules.CheckSky(world, row.Text("LIGHT"), complaints);
        Need(world.Sight(row.Text("SIGHT")), Levels, index, "SIGHT", complaints);
        DrawingRules.CheckSight(world.Sight(row.Text("SIGHT")), complaints);
        Need(level.RoadmapConfig.RoadmapSprite, Levels, index, "ISLAND", complaints);
        // A nest number repeated in the cell is checked once, so its complaints are not doubled.
        foreach (var nest in row.Texts("NESTS").Distinct().Select(number => world.Drawing($"nest-{number}")))
        {
            // The suffix follows the resolved drawing name: with two states, nest drawing X needs
            // X, X-hurt-1 and X-hurt-2.
            var states = Enumerable.Range(1, WorldConfig.HurtStates).Select(state => $"{nest}-hurt-{state}").ToList();
            foreach (var drawing in states.Prepend(nest))
                Need(drawing, Levels, index, "NESTS", complaints);
            DrawingRules.CheckNest(nest, states, complaints);
        }
    }

    /// <summary>
    /// Records a missing drawing without stopping the caller, so the DrawingRules checks that
    /// follow run even then.
    /// </summary>
    private static void Need(string drawing, string table, int index, string column, Complaints complaints)
    {
        if (!complaints.Content.HasDrawing(drawing))
            complaints.Cell(table, index, column, $"there is no drawing {drawing}");
    }
}
