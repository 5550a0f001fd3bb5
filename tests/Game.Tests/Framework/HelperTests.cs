/*
 * Checks small helpers one by one: the notifying property, seeded randomness, number formatting,
 * animated counters and the cancelling of token sources. The random tests create a World first and
 * the counter test runs its frames, while the remaining tests need none.
 */
using Zorvel.Framework.Extensions;

namespace Zorvel.Tests.Framework;

public class HelperTests
{
    [Fact]
    public void A_property_tells_of_every_assignment()
    {
        var heard = new List<int>();
        var property = new NotifiedProperty<int>();
        property.OnValueChanged += heard.Add;

        property.Value = 5;
        // The same value again must still notify, so listeners hear 5 twice; the property does not
        // filter out equal values.
        property.Value = 5;

        Assert.Equal([5, 5], heard);
        Assert.Equal(5, property);
    }

    [Fact]
    public void A_shuffle_repeats_with_the_battle_and_leaves_its_draws_in_step()
    {
        using var world = new World();
        var first = Battle(shuffleStack: false);
        var second = Battle(shuffleStack: true);

        // Both runs start from SetupSeed, so the shuffled lists must match, and so must the last
        // number drawn. That number would differ if the extra calls in the second run had used up
        // draws of the seeded sequence.
        Assert.Equal(first, second);
        Assert.Equal(Enumerable.Range(0, 20), first.Take(20).Order());

        static int[] Battle(bool shuffleStack)
        {
            RandomExtensions.SetupSeed();
            var list = Enumerable.Range(0, 20).ToList();
            list.Shuffle(2);
            if (shuffleStack)
            {
                // These calls must draw from elsewhere than the battle's sequence, or, like
                // GetRandom on an empty list, draw nothing from it.
                new Stack<int>(list).Shuffle();
                RandomExtensions.NextEnum<DayOfWeek>();
                RandomExtensions.GenerateRandomInt(4);
                new List<int>().GetRandom();
            }
            return [.. list, RandomExtensions.GetRandom(0, 1_000_000)];
        }
    }

    [Fact]
    public void Chance_stays_within_its_bounds()
    {
        using var world = new World();
        for (var i = 0; i < 200; i++)
        {
            Assert.Equal(3, RandomExtensions.GetRandom(3, 3));
            // The argument is the count of digits: 1 gives 1 to 9, and 3 gives 100 to 999, so
            // there is no leading zero.
            Assert.InRange(RandomExtensions.GenerateRandomInt(1), 1, 9);
            Assert.InRange(RandomExtensions.GenerateRandomInt(3), 100, 999);
            Assert.InRange(RandomExtensions.RandomPointInBounds(new Bounds(-2, -2, 4, 4)).Length(), 0, 1.5f);
        }
        // Both ends can be drawn, so the upper bound is inclusive. Fifty draws make it all but
        // certain that 0 and 1 both turn up.
        Assert.Equal([0, 1], Enumerable.Range(0, 50).Select(_ => RandomExtensions.GetRandom(0, 1)).Distinct().Order());
    }

    /// <summary>
    /// Zero and negative numbers get no ending. 12 and 111 take "th" although their last digits are
    /// 2 and 1, while 21 takes "st".
    /// </summary>
    [Theory]
    [InlineData(-3, "-3")]
    [InlineData(0, "0")]
    [InlineData(1, "1st")]
    [InlineData(2, "2nd")]
    [InlineData(3, "3rd")]
    [InlineData(4, "4th")]
    [InlineData(12, "12th")]
    [InlineData(21, "21st")]
    [InlineData(111, "111th")]
    public void A_number_gets_its_ordinal_ending(int number, string text) => Assert.Equal(text, number.AddOrdinal());

    /// <summary>
    /// 1L &lt;&lt; 31 is 2147483648, one more than an int can hold, so a plain cast would wrap
    /// round to a negative number.
    /// </summary>
    [Theory]
    [InlineData(1L << 31, int.MaxValue)]
    [InlineData(long.MaxValue, int.MaxValue)]
    [InlineData(-5, -5)]
    public void A_long_number_is_cut_to_the_largest_one(long value, int cut) => Assert.Equal(cut, value.ConvertLongToInt());

    [Fact]
    public void A_text_counts_up_to_its_number()
    {
        using var world = new World(new WorldOptions { Scripted = true });
        var label = new Label(world.Fonts.Text());
        world.Scenes.Put(new RectNode("Counter") { label });

        Assert.Equal("1,500", EndOf(label.DoCounter(0, 1500, 0.2f, addThousandsSeparator: true)));
        Assert.Equal("x1500", EndOf(label.DoCounterPrefix(0, 1500, "x", 0.2f)));
        Assert.Equal("1.5K", EndOf(label.DoCounterConvertedToLetters(0, 1500, 0.2f)));
        Assert.Equal("Level 7", EndOf(label.DoCounterStringFormat(0, 7, "Level {0}", 0.2f)));

        string EndOf(Tween counter)
        {
            // A counter writes its text while frames run, so the label is read once the tween has
            // stopped playing.
            while (counter.IsPlaying)
                world.Frame();
            return label.Text;
        }
    }

    [Fact]
    public void A_source_is_cancelled_safely_in_any_state()
    {
        var source = new CancellationTokenSource();
        // The token is taken before disposal because the Token property of a disposed source
        // throws, whereas a token already in hand can still be asked.
        var token = source.Token;
        token.Register(() => throw new InvalidOperationException());

        // The first call meets a callback that throws, the second a source already disposed, and
        // the third a null; none of them may throw.
        source.CancelAndDisposeSafe();
        source.CancelAndDisposeSafe();
        ((CancellationTokenSource?)null).CancelAndDisposeSafe();

        Assert.True(token.IsCancellationRequested);
    }
}
