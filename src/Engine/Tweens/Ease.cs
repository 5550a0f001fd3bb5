/*
 * Turns the passed part of the time into the part of the way, as functions that fit the Easing
 * delegate, which Tween calls with 0 to 1 before each move. Apart from rounding, the curves run
 * from 0 to 1, and the Back ones leave that range on the way. Several Out curves are their In
 * curve turned around, 1 - In(1 - t), so a change to one changes both.
 */
namespace Engine;

/// <summary>The usual ways to start and stop a motion.</summary>
public static class Ease
{
    private const float DefaultOvershoot = 1.70158f;

    private static readonly Easing DefaultOutBack = OutBackBy(DefaultOvershoot);
    private static readonly Easing DefaultInBack = InBackBy(DefaultOvershoot);

    public static float Linear(float t) => t;

    public static float InSine(float t) => 1 - MathF.Cos(t * MathF.PI / 2);
    public static float OutSine(float t) => MathF.Sin(t * MathF.PI / 2);
    public static float InOutSine(float t) => (1 - MathF.Cos(t * MathF.PI)) / 2;

    public static float InQuad(float t) => t * t;
    public static float OutQuad(float t) => 1 - InQuad(1 - t);

    public static float InCubic(float t) => t * t * t;
    public static float OutCubic(float t) => 1 - InCubic(1 - t);
    public static float InOutCubic(float t) => Both(InCubic, t);

    public static float InQuint(float t) => t * t * t * t * t;
    public static float OutQuint(float t) => 1 - InQuint(1 - t);

    /// <summary>
    /// The power alone would give 1/1024 at 0, so the start is set by hand.
    /// </summary>
    public static float InExpo(float t) => t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, 10 * (t - 1));

    /// <summary>
    /// The Max keeps a t slightly over 1 from giving the root of a negative number, which is NaN.
    /// </summary>
    public static float InCirc(float t) => 1 - MathF.Sqrt(Math.Max(1 - t * t, 0));
    public static float OutCirc(float t) => 1 - InCirc(1 - t);

    /// <summary>Draws back before it goes.</summary>
    public static float InBack(float t) => DefaultInBack(t);

    /// <summary>Shoots a little over the end and comes back.</summary>
    public static float OutBack(float t) => DefaultOutBack(t);

    /// <summary>
    /// Negative while t is below overshoot / (overshoot + 1), about 0.63 with the default.
    /// </summary>
    private static Easing InBackBy(float overshoot) => t => t * t * ((overshoot + 1) * t - overshoot);

    public static Easing OutBackBy(float overshoot)
    {
        var back = InBackBy(overshoot);
        return t => 1 - back(1 - t);
    }

    /// <summary>Falls onto the end and bounces three times.</summary>
    public static float OutBounce(float t)
    {
        // This is 2.75 squared, so the first fall reaches exactly 1 at t = 1 / 2.75.
        const float gravity = 7.5625f;
        const float fall = 2.75f;
        return t switch
        {
            < 1 / fall => gravity * t * t,
            < 2 / fall => Bounce(1.5f, 0.75f),
            < 2.5f / fall => Bounce(2.25f, 0.9375f),
            _ => Bounce(2.625f, 0.984375f),
        };

        // A parabola with its lowest point, floor, at t = middle / fall. The first one dips to
        // 0.75 and is back at 1 when t is 2 / 2.75.
        float Bounce(float middle, float floor)
        {
            var aside = t - middle / fall;
            return gravity * aside * aside + floor;
        }
    }

    /// <summary>
    /// Runs the curve at double speed to the halfway point, then mirrored: InCubic gives 0.0625 at
    /// 0.25 and 0.9375 at 0.75.
    /// </summary>
    private static float Both(Easing start, float t) =>
        t < 0.5f ? start(2 * t) / 2 : 1 - start(2 - 2 * t) / 2;
}

/// <summary>Turns the part of the time that has passed, 0 to 1, into the part of the way.</summary>
public delegate float Easing(float part);
