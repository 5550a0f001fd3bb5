/*
 * Builds two clips meant to run beside a figure's main motion: Life, a loop of a blink and one
 * endless movement for each entry in the look's Lives, and Wince, a single short jerk. Life hands
 * each entry to Add, which picks the track and takes evenly spaced keys from ToAndFro, except for
 * a spin.
 */
using Zorvel.Data;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>The small things that a figure does besides: it blinks and winces, and its keys, flames and sparks keep going.</summary>
internal static class Living
{
    private const float Seconds = 3;

    public static Clip Life(Rig rig)
    {
        var clip = Clip.Loop("life", Seconds);
        // The lids shut and open within 0.15 of the three seconds; eyes that are missing or kept
        // as drawn get no track.
        if (rig.Moves("eyes"))
            clip.Scale("eyes", (0, 1, 1), (0.9f, 1, 1), (0.925f, 1, 0.15f), (0.95f, 1, 1));
        foreach (var (part, life) in rig.Look.Lives)
            Add(clip, part, life);
        return clip;
    }

    /// <summary>It only turns and blinks, so that it can lie over any other motion.</summary>
    public static Clip Wince(Rig rig) => Clip.Once("wince", 0.22f)
        .Turn("torso", (0, 0), (0.3f, -11 * rig.Suppleness, Ease.OutQuad), (1, 0))
        .Turn("head", (0, 0), (0.3f, -14 * rig.Suppleness, Ease.OutQuad), (1, 0))
        .Scale("eyes", (0, 1, 1), (0.3f, 1.05f, rig.Moves("eyes") ? 0.5f : 1), (1, 1, 1));

    /// <summary>
    /// Counts are for the whole loop, so a flicker comes 17 times in three seconds. A spin makes
    /// four full turns, which ends it where it began.
    /// </summary>
    private static void Add(Clip clip, string part, Fidget life) => _ = life switch
    {
        Fidget.Spin => clip.Turn(part, (0, 0), (1, 4 * 360, Ease.Linear)),
        Fidget.Twirl => clip.Scale(part, ToAndFro(11, (1, 1), (-1, 1))),
        Fidget.Wind => clip.Scale(part, ToAndFro(3, (1, 1), (1, -1))),
        Fidget.Flicker => clip.Scale(part, ToAndFro(17, (1.12f, 1.15f), (0.85f, 0.75f))),
        Fidget.Pulse => clip.Scale(part, ToAndFro(4, (1.08f, 0.94f), (0.95f, 1.08f))),
        _ => clip.Move(part, ToAndFro(5, (0, 0), (0, 0.1f))),
    };

    /// <summary>
    /// Three times gives keys at 0, 1/6 and so on to 5/6, by turns one and other; none falls at 1.
    /// </summary>
    private static PointFrame[] ToAndFro(int times, (float X, float Y) one, (float X, float Y) other) =>
    [
        .. Enumerable.Range(0, 2 * times).Select(key => key % 2 == 0
            ? new PointFrame(key / (2f * times), one.X, one.Y)
            : new PointFrame(key / (2f * times), other.X, other.Y)),
    ];
}
