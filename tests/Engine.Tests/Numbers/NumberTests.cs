/*
 * Checks a keyed curve and three ways of moving a value towards a target against results worked
 * out by hand, with no world running.
 */
using System.Numerics;

namespace Engine.Tests.Numbers;

public class NumberTests
{
    [Theory]
    [InlineData(-5, 2)]
    [InlineData(1, 1.5f)]
    [InlineData(3, 1)]
    [InlineData(4, 3)]
    [InlineData(5, 5)]
    [InlineData(9, 5)]
    public void A_curve_runs_through_its_keys(float time, float value)
    {
        // The second stretch has the slopes of a parabola from (2, 1) to (6, 5) with its middle at (4, 2).
        var curve = new Curve { { 2, 1, null, 0 }, { 0, 2 }, { 6, 5, 2 } };
        // Between the keys at 2 and 6 the parabola sets the expectation, for instance 1 + 1 / 4 =
        // 1.25 at time 3. Elsewhere the row does: 2 before the first key, 5 after the last.
        var expected = time is > 2 and < 6 ? 1 + (time - 2) * (time - 2) / 4 : value;

        Assert.Equal(expected, curve.At(time), 4);
    }

    [Fact]
    public void A_straight_step_never_passes_its_target()
    {
        Assert.Equal(new Vector2(3, 4), Approach.Towards(Vector2.Zero, new Vector2(6, 8), 5));
        Assert.Equal(new Vector2(6, 8), Approach.Towards(Vector2.Zero, new Vector2(6, 8), 10));
        Assert.Equal(-2, Approach.Towards(0, -5, 2));
        Assert.Equal(1, Approach.Towards(1, 1, 0));
    }

    [Fact]
    public void A_smooth_follower_keeps_up_with_the_velocity_it_is_lent()
    {
        var (target, follower) = (0f, -3f);
        for (var i = 0; i < 300; i++)
        {
            // Lending the target's own speed afresh in each pass drops what the last call wrote
            // back, and the lag settles near 0.18.
            var velocity = 2f;
            target += 2 / 60f;
            var next = Approach.Smoothly(follower, target, ref velocity, 0.1f, 1 / 60f);
            Assert.InRange(next, follower, target);
            follower = next;
        }
        Assert.Equal(0.18f, target - follower, 2);

        // When no time passes the value stays at 1, whatever the velocity.
        var none = 5f;
        Assert.Equal(1, Approach.Smoothly(1, 2, ref none, 0.1f, 0));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    public void A_spring_swings_past_its_target_and_settles_at_any_pace(int pace)
    {
        var (place, velocity, farthest) = (0f, 0f, 0f);
        // Both paces cover the same four seconds, in 240 steps or in 30.
        for (var i = 0; i < 240; i += pace)
        {
            place = Approach.Springily(place, 1, ref velocity, 190, 11, pace / 60f);
            farthest = MathF.Max(farthest, place);
        }

        Assert.InRange(farthest, 1.001f, 1.9f);
        Assert.Equal(1, place, 3);
    }
}
