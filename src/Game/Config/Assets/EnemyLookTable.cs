/*
 * Turns each row of the looks table into one EnemyLook. Simple cells are read directly, while
 * SWAYS, LIVES and LIMBS hold lists in a small language of their own: a part's name, then words
 * about it. ByPart splits such a list and leaves the words to the function it is given, which
 * throws a FormatException with an example when they do not fit.
 */
using System.Globalization;
using System.Numerics;
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads how the drawings of enemies move and sound.</summary>
public static class EnemyLookTable
{
    public const string File = "enemies/looks.csv";

    public static List<EnemyLook> Read(ITableFiles files) => files.Open(File).Read(row => ReadLook(row, row.Text("LOOK")));

    private static EnemyLook ReadLook(SheetRow row, string name) => new()
    {
        Name = name,
        Gait = row.Member<Gait>("GAIT"),
        OnFoot = row.Text("ON_FOOT") == "" ? null : row.Member<Gait>("ON_FOOT"),
        Swing = row.Float("SWING"),
        Tempo = row.Float("TEMPO"),
        Sways = ByPart(row, "SWAYS", static words => words is [var degrees] ? Number(degrees) : throw Wanted("hat 5")),
        Lives = ByPart(row, "LIVES", static words =>
            words is [var word] && Enum.TryParse<Fidget>(word, out var life) ? life : throw Wanted("key " + string.Join('|', Enum.GetNames<Fidget>()))),
        Attack = row.Member<AttackWay>("ATTACK"),
        Beat = row.Float("BEAT"),
        Limbs = [.. ByPart(row, "LIMBS", ReadStroke).Select(limb => limb.Value with { Part = limb.Key })],
        Prop = row.Text("PROP"),
        Fall = row.Member<FallWay>("FALL"),
        Loses = row.Texts("LOSES"),
        DeathEffect = row.Text("DEATH_EFFECT"),
        Mass = row.Float("MASS"),
        Voice = row.Member<SoundType>("VOICE"),
        AttackSound = row.Member<SoundType>("ATTACK_SOUND"),
        DeathSound = row.Member<SoundType>("DEATH_SOUND"),
        Colours = [$"worlds/{name}", .. row.Texts("COLOURS").Select(dye => $"worlds/{name}-{dye}")],
        OtherColours = [.. row.Texts("OTHER_COLOURS").Select(dye => $"worlds/{name}-{dye}")],
    };

    /// <summary>A list whose pieces are the name of a part and some words about it.</summary>
    private static Dictionary<string, T> ByPart<T>(SheetRow row, string column, Func<string[], T> read) => row.Parse(column, _ =>
    {
        var parts = new Dictionary<string, T>();
        // The piece "hat 5" gives the key hat and the single word 5. Words are parted by exactly
        // one space, since a second would add an empty word that no reader accepts. If a part is
        // named twice, the later piece wins.
        foreach (var words in row.Texts(column).Select(piece => piece.Split(' ')))
            parts[words[0]] = read(words[1..]);
        return parts;
    }) ?? [];

    /// <summary>
    /// "arm-front 25 -70" gives a wind-up of 25, a blow of -70 and no shift; "ram 0 0 -14 0" adds a
    /// shift of (-14, 0). The part's name is left blank here because only ReadLook, which holds the
    /// key, can fill it in.
    /// </summary>
    private static LimbStroke ReadStroke(string[] words) => Array.ConvertAll(words, Number) switch
    {
        [var windUp, var blow] => new LimbStroke("", windUp, blow, Vector2.Zero),
        [var windUp, var blow, var x, var y] => new LimbStroke("", windUp, blow, new Vector2(x, y)),
        _ => throw Wanted("arm-front 25 -70, or with a shift: ram 0 0 -14 0"),
    };

    /// <summary>
    /// The invariant culture keeps the point as the decimal sign, whatever the language of the
    /// device.
    /// </summary>
    private static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);

    /// <summary>
    /// Only makes the exception; the caller has to throw it.
    /// </summary>
    private static FormatException Wanted(string example) => new($"each piece should read like {example}");
}
