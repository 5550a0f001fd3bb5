/*
 * Reads levels/worlds.csv into a dictionary keyed by world name, so that a world can be looked up
 * by its WORLD word.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads the worlds.</summary>
public static class WorldTables
{
    public static Dictionary<string, WorldConfig> Read(ITableFiles files)
    {
        var worlds = new Dictionary<string, WorldConfig>();
        foreach (var row in files.Open("levels/worlds.csv").Rows)
        {
            var world = ReadWorld(row);
            // TryAdd keeps the first world of a name; names that differ only in case count as two.
            if (!worlds.TryAdd(world.Name, world))
                row.Fatal("WORLD", $"{world.Name} stands here twice");
        }

        return worlds;
    }

    private static WorldConfig ReadWorld(SheetRow row) => new()
    {
        Name = row.Text("WORLD"),
        Theme = row.Member<MusicSoundType>("THEME"),
        Ambience = row.Member<MusicSoundType>("AMBIENCE"),
        Creatures = row.Member<SoundType>("CREATURES"),
        NestExplosion = row.Text("NEST_EXPLOSION"),
    };
}
