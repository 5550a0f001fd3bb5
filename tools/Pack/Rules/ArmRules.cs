/*
 * Compares the table of enemy arms with itself and with the enemy kinds that fight with those
 * arms. Check first walks the arm rows and reports repeated looks, numbers that are needed but not
 * above 0, and drawings that are needed but absent. It then walks the kinds, finds the arm of each
 * look a kind can have, and reports on the kinds table where Mismatches says that the two
 * disagree. The findings go into the Complaints passed along, so one run can gather many of them.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Pack.Rules;

/// <summary>Each look has the weapon and the gear that its kind fights with, and they have their numbers and drawings.</summary>
internal static class ArmRules
{
    private const string Kinds = "enemies/kinds.csv";
    private const string Arms = EnemyArmTable.File;

    public static void Check(Configs configs, Complaints complaints)
    {
        var assets = configs.Get<ConfigAssets>();
        foreach (var (index, arm) in assets.EnemyArms.Index())
        {
            // The lookup gives one row for a look, so when two rows share a look, at least one of
            // them has another index and is reported. This also relies on EnemyArms standing in
            // the order of the table's rows.
            if (complaints.IndexOf(Arms, "LOOK", arm.Look) != index)
                complaints.Cell(Arms, index, "LOOK", $"{arm.Look} stands here twice");
            CheckNumbers(arm, index, complaints);
            CheckDrawings(arm, index, complaints);
        }

        foreach (var kind in assets.Enemies)
        {
            var index = complaints.IndexOf(Kinds, "KIND", kind.Name);
            var row = complaints.Row(Kinds, index);
            foreach (var look in row.Texts("OTHER_LOOKS").Prepend(row.Text("LOOK")))
            {
                // A look without an arm gets an arm with nothing but its name set, so the
                // comparison still runs and reports what the kind lacks instead of failing on
                // null.
                var arm = assets.EnemyArms.FirstOrDefault(arm => arm.Look == look) ?? new EnemyArm { Look = look };
                foreach (var (column, reason) in Mismatches(kind, arm))
                    complaints.Cell(Kinds, index, column, $"{look} {reason} in arms.csv");
            }
        }
    }

    private static IEnumerable<(string Column, string Reason)> Mismatches(EnemyConfig kind, EnemyArm arm)
    {
        var behaviour = kind.BehaviourType;
        // ArmsOf takes the first case that fits, so ShootableFlyableMedusa must come before the
        // test for "Shootable", which it would pass too. A name that fits no case, such as
        // CrunchableWalkableParatrooper, ends at Bite.
        if (ArmsOf(behaviour) is var arms && !arms.Contains(arm.Type))
            yield return ("BEHAVIOUR", $"needs the arm {string.Join(" or ", arms)}");
        // Two yes-or-no answers are compared, so both a Brood arm with nothing to let out and
        // something to let out without a Brood arm are reported.
        if (kind.EnemyToLetOut != null != (arm.Type == ArmType.Brood))
            yield return ("LETS_OUT", "lets others out if and only if it has the arm Brood");
        (string Column, ArmTrait Trait, bool IsNeeded)[] gear =
        [
            ("SHIELD_PERCENT", ArmTrait.Shield, kind.EnemyParameters.CanHaveLinkedHealth),
            ("COMES_OUT", ArmTrait.Litter, kind.EnemyToSpawnOnDeath != null),
            ("BEHAVIOUR", ArmTrait.Rope, behaviour is EnemyBehaviourType.SuicidableHangable),
            ("BEHAVIOUR", ArmTrait.Lift,
                behaviour is EnemyBehaviourType.CrunchableWalkableParatrooper or EnemyBehaviourType.ShootableSmoothFlyabletoStopableWalker),
        ];
        // Works in both directions: a trait that is needed but absent is reported, and so is one
        // that is present without need. A kind with no EnemyToSpawnOnDeath whose arm has Litter
        // gives "has no use for the trait Litter" under COMES_OUT.
        foreach (var (column, trait, isNeeded) in gear.Where(need => need.IsNeeded != arm.Has(need.Trait)))
            yield return (column, $"{(isNeeded ? "needs" : "has no use for")} the trait {trait}");
    }

    /// <summary>A behaviour's name begins with its attacker.</summary>
    private static ArmType[] ArmsOf(EnemyBehaviourType behaviour) => $"{behaviour}" switch
    {
        nameof(EnemyBehaviourType.ShootableFlyableMedusa) => [ArmType.Medusa],
        var name when name.Contains("Shootable") => [ArmType.Shot, ArmType.Salvo, ArmType.Breath, ArmType.Brood],
        var name when name.StartsWith("Ram", StringComparison.Ordinal) => [ArmType.Ram],
        var name when name.StartsWith("PowerLaser", StringComparison.Ordinal) => [ArmType.PowerLaser],
        var name when name.StartsWith("Laser", StringComparison.Ordinal) => [ArmType.Laser],
        var name when name.StartsWith("Suicidable", StringComparison.Ordinal) => [ArmType.Burst],
        _ => [ArmType.Bite],
    };

    private static void CheckNumbers(EnemyArm arm, int index, Complaints complaints)
    {
        var isLaser = arm.Type is ArmType.Laser or ArmType.PowerLaser;
        (string Column, float Value, bool IsNeeded)[] numbers =
        [
            ("REACH", arm.Reach, true),
            ("SPEED", arm.Speed, arm.Type is ArmType.Salvo),
            ("COUNT", arm.Count, arm.Type is ArmType.Salvo or ArmType.Brood || arm.Has(ArmTrait.Litter)),
            ("SECONDS", arm.Seconds, isLaser),
            ("REST", arm.Rest, isLaser),
        ];
        // A number that is not needed may be 0 or less without a complaint. A Shot arm with
        // Litter, for example, needs REACH and COUNT, but not SPEED, SECONDS or REST.
        foreach (var number in numbers.Where(number => number is { IsNeeded: true, Value: <= 0 }))
            complaints.Cell(Arms, index, number.Column, $"{arm.Look} needs a number above 0 here");
    }

    private static void CheckDrawings(EnemyArm arm, int index, Complaints complaints)
    {
        // Named by exclusion, so a newly added arm type counts as splashing and needs SPLASH and
        // BITS drawings until it is listed here. A Bite arm with a Shield still needs BITS.
        var splashes = arm.Type is not (ArmType.Bite or ArmType.Ram or ArmType.Brood);
        (string Column, string Drawing, bool IsNeeded)[] drawings =
        [
            ("LOOK", $"worlds/{arm.Look}", true),
            ("ARM", arm.DrawingOf("shot"), arm.Type is ArmType.Shot or ArmType.Salvo),
            ("ARM", arm.DrawingOf("beam"), arm.Type is ArmType.Laser or ArmType.PowerLaser or ArmType.Medusa),
            ("TRAITS", arm.DrawingOf("rope"), arm.Has(ArmTrait.Rope)),
            ("SPLASH", arm.Splash, splashes),
            ("BITS", arm.Bits, splashes || arm.Has(ArmTrait.Shield)),
        ];
        foreach (var need in drawings.Where(need => need.IsNeeded && !complaints.Content.HasDrawing(need.Drawing)))
            complaints.Cell(Arms, index, need.Column, $"there is no drawing {need.Drawing}");
    }
}
