/*
 * Turns each row of the arms table into one EnemyArm, in table order. Empty cells for effects and
 * the spawn sound are allowed and mean none, while a trait must be a known name of ArmTrait.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads what the looks of enemies fight with; one without a row bites.</summary>
public static class EnemyArmTable
{
    public const string File = "enemies/arms.csv";

    public static List<EnemyArm> Read(ITableFiles files) => files.Open(File).Read(static row => new EnemyArm
    {
        Look = row.Text("LOOK"),
        Type = row.Member<ArmType>("ARM"),
        Reach = row.Float("REACH"),
        Speed = row.Float("SPEED"),
        Count = row.Int("COUNT"),
        Seconds = row.Float("SECONDS"),
        Rest = row.Float("REST"),
        Splash = Effect(row.Text("SPLASH")),
        Bits = Effect(row.Text("BITS")),
        Traits = row.Parse("TRAITS", _ => row.Texts("TRAITS").Select(ReadTrait).ToHashSet()) ?? [],
        SpawnSound = row.Text("SPAWN_SOUND") == "" ? SoundType.None : row.Member<SoundType>("SPAWN_SOUND"),
    });

    /// <summary>
    /// A name such as spark becomes effects/spark; an empty one stays empty, so that no path
    /// without a name arises.
    /// </summary>
    private static string Effect(string name) => name == "" ? "" : $"effects/{name}";

    /// <summary>
    /// The exception lists the permitted names, and it is thrown inside the function handed to
    /// row.Parse, which knows the row and column.
    /// </summary>
    private static ArmTrait ReadTrait(string word) => Enum.TryParse<ArmTrait>(word, out var trait)
        ? trait
        : throw new FormatException($"'{word}' is none of {string.Join(", ", Enum.GetNames<ArmTrait>())}");
}
