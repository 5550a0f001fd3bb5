using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Offers.Bubbles;

namespace Zorvel.Content.Tests.Bubbles;

public sealed class BubbleAllowanceTests
{
    [Theory]
    [InlineData(false, "0002", "0000|[12]{3}|3")]
    [InlineData(true, "003", "00[^3]|[123]{3}")]
    public void Attempts_go_neither_without_bubbles_nor_with_them_for_too_long(bool isPremium, string seen, string never)
    {
        using var game = new PlayedGame();
        var allowance = new BubbleAllowance(new BubbleBoosterConfig
        {
            MaxBoosterForAttempt = 2, MaxBoosterForAttempt_NoAds = 3, ZeroBoosterCountCheck = 3, ZeroBoosterCountCheck_NoAds = 2,
            BoosterBomb_CanBeBombsInARow = 2,
        });

        var maxima = string.Concat(Enumerable.Range(0, 500).Select(_ => allowance.Next(isPremium)).Skip(4));

        Assert.Contains(seen, maxima);
        Assert.DoesNotMatch(never, maxima);
    }
}
