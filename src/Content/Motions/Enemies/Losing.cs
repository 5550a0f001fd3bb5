/*
 * Works out how lost parts leave a falling figure and writes their bends into the pose of that
 * moment. Scatter gets each part's place and turn in the world from Floating or Thrown, then
 * restates them relative to its carrier. The carriers' bends must be in the pose before that, so a
 * lost part that hangs on another has to follow it in Loses.
 */
using System.Numerics;
using Zorvel.Data;
using static Zorvel.Content.Motions.Enemies.Cycles;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>What comes off a figure as it falls.</summary>
internal sealed class Losing(Rig rig)
{
    /// <summary>A head rolls off in a way of its own.</summary>
    public IEnumerable<string> Parts => rig.Look.Loses.Where(part => part != "head");

    /// <summary>These go out.</summary>
    public IEnumerable<string> Flames => rig.Look.Lives.Where(life => life.Value is Fidget.Flicker).Select(life => life.Key);

    /// <summary>Lets parts fly on their own, whatever their carriers do.</summary>
    public Pose Scatter(Pose pose, float at)
    {
        foreach (var (index, part) in Parts.Index())
        {
            var (place, turn) = part == "lift" ? Floating(part, at) : Thrown(part, index, at);
            // Undoing the carrier's motion keeps the part on its own path, however the body
            // tumbles.
            Matrix3x2.Invert(rig.Moved(rig.Carrier(part), pose), out var intoCarrier);
            var shift = Vector2.Transform(place, intoCarrier) - rig.Pivot(part);
            pose[part] = new Bend(turn - TurnOf(rig.Carrier(part), pose), shift.X, shift.Y);
        }
        return pose;
    }

    /// <summary>What carried it goes on alone, up and out of the picture.</summary>
    private (Vector2 Place, float Turn) Floating(string part, float at) =>
        (rig.Pivot(part) + new Vector2(0.8f * at, 3 * at + 11 * at * at * at), 14 * Wave(1.5f * at));

    /// <summary>Before and behind the body by turns.</summary>
    private (Vector2 Place, float Turn) Thrown(string part, int index, float at)
    {
        // Landings are staggered: the first part is down at 0.62, the fourth at 0.83.
        var flown = Within(at, 0, 0.62f + 0.07f * (index % 4));
        var side = index % 2 == 0 ? -1 : 1;
        var load = rig.WithLoad(part).Except(Flames).ToList();
        (float Bottom, float Top) Heights(float turn) => load.Select(piece => rig.Heights(piece, new Pose { [part] = turn }))
            .Aggregate((one, other) => (MathF.Min(one.Bottom, other.Bottom), MathF.Max(one.Top, other.Top)));
        // Of twelve turns from 150 to 315 degrees, the one that leaves the part and its load
        // lowest from bottom to top, so that it comes to rest flat.
        var flat = Enumerable.Range(0, 12).Select(step => -side * (150 + 15f * step)).MinBy(turn => Heights(turn).Top - Heights(turn).Bottom);
        var middle = rig.Middle(part);
        var landing = side * (rig.Body.Right + 0.2f * index) + (side > 0 ? 0.7f : -0.35f);
        // The height of its middle when its lowest point touches the ground at 0.
        var lying = middle.Y - Heights(flat).Bottom - Rig.TurnAbout(middle - rig.Pivot(part), flat).Y;
        var way = new Vector2((landing - middle.X) * Ease.OutSine(flown), (lying - middle.Y) * Ease.InQuad(flown) + (0.9f + 0.15f * index) * Arc(flown));
        // It tumbles about its middle, but a bend turns about the pivot, so the pivot is shifted
        // to make up for it.
        var turned = Rig.TurnAbout(middle - rig.Pivot(part), flat * Ease.OutSine(flown));
        return (rig.Pivot(part) + way + new Vector2(turned.X, turned.Y), turned.Turn);
    }

    /// <summary>
    /// Turns add up along the chain of carriers, which ends at the whole figure.
    /// </summary>
    private float TurnOf(string part, Pose pose) => pose[part].Turn + (part == Rig.Whole ? 0 : TurnOf(rig.Carrier(part), pose));
}
