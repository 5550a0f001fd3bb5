/*
 * Checks the notes and groups inside the drawings of worlds, sights, skies and nests. Each public
 * method opens its drawing through Open, which tests the number notes and parents common to them,
 * and then adds the demands of its own kind. A drawing that cannot be opened ends the check of
 * that drawing early.
 */
using Zorvel.Data;

namespace Zorvel.Pack.Rules;

/// <summary>The drawings of a world note what the game looks for, in a form that it can read.</summary>
internal static class DrawingRules
{
    /// <summary>
    /// Each note is paired with the count of numbers it takes, so "swing" takes two and "spin" one.
    /// </summary>
    private static readonly (string Note, int Count)[] Numbers =
        [("swing", 2), ("spin", 1), ("bob", 2), ("twinkle", 1), ("only", 1), ("calm", 2), ("behind", 1)];

    /// <summary>The second stretch of what stands at the far kerb, which leaves room for the levels' sights.</summary>
    public const string SightStrip = "near-2";

    public static void CheckStrip(WorldConfig world, string name, Complaints complaints)
    {
        if (Open(world.Drawing(name), complaints) is not { } strip)
            return;
        // Perches matter just when the strip has them, so a world without perches can do without a
        // bird.
        if (strip.Has("perches") && !complaints.Content.HasDrawing(world.Drawing("bird")))
            strip.Complain("there is no bird for these perches");
        if (name == SightStrip)
            strip.Need("calm");
    }

    public static void CheckSight(string drawing, Complaints complaints)
    {
        // The results are dropped because Open already runs the checks that a sight and its lights
        // need.
        Open(drawing, complaints);
        Open($"{drawing}-lights", complaints);
    }

    public static void CheckDress(WorldConfig world, Complaints complaints)
    {
        if (Open(world.Drawing(WorldConfig.Dress), complaints) is not { } dress)
            return;
        foreach (var part in WorldConfig.DressParts.Where(part => !dress.HasPart(part)))
            dress.Complain($"the tower's dress needs a group {dress.IdOf(part)}");
    }

    public static void CheckSky(WorldConfig world, string name, Complaints complaints)
    {
        if (Open(world.Drawing(name), complaints) is not { } sky)
            return;
        sky.Need("haze", "shine");
        sky.CheckColors(note => note is "haze" or "shine" or "rays" || note.StartsWith("tint-", StringComparison.Ordinal));
        // Each word of the note "motes" names a drawing: the words 1 and 3 ask for mote-1 and
        // mote-3.
        foreach (var number in sky.Words("motes"))
        {
            if (Open(world.Drawing($"mote-{number}"), complaints) is { } mote)
                CheckMote(mote);
            else
                sky.Complain($"there is no mote-{number}");
        }
    }

    public static void CheckNest(string name, IEnumerable<string> hurtStates, Complaints complaints)
    {
        if (Open(name, complaints) is not { } nest)
            return;
        nest.Need("ground");
        if (!nest.HasPart("mouth"))
            nest.Complain($"a nest needs a group {nest.IdOf("mouth")}");
        // The parents in a hurt state are looked up in the nest's own drawing, not in the state's.
        // That is why DrawingFile.Open is called directly here, as Open would check the state
        // against itself.
        foreach (var state in hurtStates)
            DrawingFile.Open(state, complaints)?.CheckParents(nest);
    }

    private static void CheckMote(DrawingFile mote)
    {
        mote.Need("count", "drift");
        mote.CheckNumbers([("count", 1), ("drift", 2), ("rows", 2)]);
    }

    private static DrawingFile? Open(string name, Complaints complaints)
    {
        var drawing = DrawingFile.Open(name, complaints);
        drawing?.CheckNumbers(Numbers);
        drawing?.CheckParents(drawing);
        return drawing;
    }
}
