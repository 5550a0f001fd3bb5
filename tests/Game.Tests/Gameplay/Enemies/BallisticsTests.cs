using System.Numerics;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Tests.Gameplay;

public sealed class BallisticsTests
{
    [Theory]
    [InlineData(-5, 0, 20, 10.48f)]
    [InlineData(-3, -4, 73.13f, 7.37f)]
    [InlineData(-1, -4, 75, 3.69f)]
    [InlineData(-3, 4, 73.13f, 11.32f)]
    [InlineData(-30, 0, 20, 15)]
    [InlineData(0, 0, 20, 0)]
    public void A_throw_is_the_steeper_the_steeper_its_way_and_long_ones_fall_short(float x, float y, float angle, float speed)
    {
        var flight = Ballistics.Arc(new Vector2(x, y));

        Assert.Equal(180 - angle, Angles.Of(flight.Dir), 0.01f);
        Assert.Equal(speed, flight.Speed, 0.02f);
    }
}
