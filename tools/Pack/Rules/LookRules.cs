/*
 * Checks each enemy look for its numbers, dyes and drawing parts, and then that the kinds name
 * looks which exist. Check joins what Numbers, Colours and Parts yield as pairs of column and
 * reason, and writes them to the look's row. Parts also lets DrawingFile check notes and parents,
 * passing it the same Complaints.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Services.Effects;

namespace Zorvel.Pack.Rules;

/// <summary>Every kind of enemy has its looks, and every look a drawing with the parts and notes that its motions need.</summary>
internal static class LookRules
{
    private const string Kinds = "enemies/kinds.csv";
    private const string Looks = EnemyLookTable.File;

    public static void Check(Configs configs, Complaints complaints)
    {
        var looks = configs.Get<List<EnemyLook>>();
        foreach (var (index, look) in looks.Index())
        {
            if (complaints.IndexOf(Looks, "LOOK", look.Name) != index)
                complaints.Cell(Looks, index, "LOOK", $"{look.Name} stands here twice");
            if (!Enum.IsDefined(typeof(EffectName), look.DeathEffect))
                complaints.Cell(Looks, index, "DEATH_EFFECT", $"there is no effect {look.DeathEffect}");
            // The three methods know nothing of rows; they name just the column, and the index is
            // added here.
            foreach (var (column, reason) in Numbers(look).Concat(Colours(look, complaints)).Concat(Parts(look, complaints)))
                complaints.Cell(Looks, index, column, reason);
        }

        foreach (var column in new[] { "LOOK", "OTHER_LOOKS" })
        {
            foreach (var (index, _) in complaints.Texts(Kinds, column).Index())
            {
                // A cell can hold several names, and each unknown one is reported by itself. The
                // names are compared exactly, as the looks are found by them.
                foreach (var name in complaints.Row(Kinds, index).Texts(column).Where(name => looks.TrueForAll(look => look.Name != name)))
                    complaints.Cell(Kinds, index, column, $"looks.csv has no {name}");
            }
        }
    }

    private static IEnumerable<(string Column, string Reason)> Numbers(EnemyLook look)
    {
        (string Column, float Value, bool IsNeeded)[] numbers =
        [
            ("SWING", look.Swing, look.Steps || look.Gait is Gait.Flap), ("TEMPO", look.Tempo, look.Flies),
            ("BEAT", look.Beat, true), ("MASS", look.Mass, true),
        ];
        // SWING is needed by looks that step or flap and TEMPO by those that fly, so a look that
        // rolls without flying may leave both at 0.
        foreach (var number in numbers.Where(number => number is { IsNeeded: true, Value: <= 0 }))
            yield return (number.Column, $"{look.Name} needs a number above 0 here");
        // OnFoot takes a flier to the ground, so it needs both: flight to begin with and legs to
        // go on with.
        if (look.OnFoot != null && !(look.Flies && look.Steps))
            yield return ("ON_FOOT", "only one that flies goes on by foot, and with a gait on legs");
        if (look.Loses.Contains("head") && !look.Steps)
            yield return ("LOSES", "only one on legs can lose its head");
    }

    private static IEnumerable<(string Column, string Reason)> Colours(EnemyLook look, Complaints complaints)
    {
        if (look.OtherColours.Count == 0)
            yield return ("OTHER_COLOURS", $"{look.Name} needs other colours");
        // The first of Colours is skipped and needs no dye file, while each of OtherColours does.
        foreach (var (column, dyes) in new[] { ("COLOURS", look.Colours.Skip(1)), ("OTHER_COLOURS", look.OtherColours) })
        {
            // The first line of a dye file names the drawing it dyes. Trim removes a carriage
            // return at its end, and a file that cannot be read gives null and is reported like
            // one for another drawing.
            foreach (var dye in dyes.Where(dye => complaints.Content.Read($"Drawings/{dye}.dye")?.Split('\n')[0].Trim() != look.Drawing))
                yield return (column, $"there is no {dye}.dye that dyes {look.Drawing}");
        }
    }

    private static IEnumerable<(string Column, string Reason)> Parts(EnemyLook look, Complaints complaints)
    {
        // Without a drawing there are no groups to look for, so this one complaint replaces all
        // those that would follow.
        if (DrawingFile.Open(look.Drawing, complaints) is not { } drawing)
            return [("LOOK", $"there is no drawing {look.Drawing}")];
        drawing.Need("body", "skull");
        // A look that stays in the air needs no ground note, but one that can go on by foot does.
        if (!look.Flies || look.OnFoot != null)
            drawing.Need("ground");
        drawing.CheckNumbers([("body", 4), ("skull", 3), ("ground", 1), ("muzzle", 2), ("pivot", 2)]);
        drawing.CheckParents(drawing);
        (string Column, IEnumerable<string> Parts)[] named =
        [
            ("LOOK", ["torso"]), ("GAIT", PartsOfGait(look)), ("SWAYS", look.Sways.Keys), ("LIVES", look.Lives.Keys),
            ("ATTACK", look.Attack is AttackWay.Shoot ? ["gun"] : []), ("LIMBS", look.Limbs.Select(limb => limb.Part)),
            ("PROP", look.Prop == "" ? [] : [look.Prop]), ("LOSES", look.Loses),
        ];
        // Each absent group is reported under the column that asked for it, so an unknown name in
        // PROP is marked at PROP and not at LOOK.
        return named.SelectMany(cell =>
            cell.Parts.Where(part => !drawing.HasPart(part)).Select(part => (cell.Column, $"{look.Drawing} has no group {drawing.IdOf(part)}")));
    }

    /// <summary>
    /// Steps is tested before the gait itself, so each gait that steps needs the two legs, whatever
    /// its name.
    /// </summary>
    private static string[] PartsOfGait(EnemyLook look) => look.Gait switch
    {
        _ when look.Steps => ["leg-front", "leg-back"],
        Gait.Flap => ["wing-front", "wing-back"],
        Gait.Roll => ["wheel-1"],
        _ => [],
    };
}
