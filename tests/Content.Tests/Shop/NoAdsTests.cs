/*
 * Checks how long bought ad-free time lasts when it is renewed, carried into another run or bought
 * under a wrong clock. The tests shift the game's clock and then play briefly so that the services
 * notice the new time. A customer built from an earlier one's files stands for the next start, on
 * a clock without the earlier shifts.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Vexo;
using Zorvel.Services.Ads;

namespace Zorvel.Content.Tests.Shop;

public sealed class NoAdsTests
{
    [Fact]
    public void Premium_bought_again_begins_anew_and_ends_by_itself()
    {
        using var customer = new Customer();
        var (game, ends) = (customer.Game, 0);
        var (premium, tickets) = (game.Get<NoAdsPremiumService>(), game.Get<AdsTicketsService>());
        premium.OnNoAdsExpired += () => ends++;
        premium.Activate(24);
        game.World.Clock.Shift(TimeSpan.FromHours(14));

        // After 14 hours 10 are left; buying again gives 24 and not 34, because the new time
        // replaces the rest.
        premium.Activate(24);
        Assert.Equal((TimeSpan.FromHours(24), true, false), (premium.GetLeftTime(), VexoKit.isPremium, tickets.AdsTicketsEnabled));

        game.World.Clock.Shift(TimeSpan.FromHours(24));
        game.Play(1.1f);
        // The counter must be exactly 1: the renewal raised no expiry, and the real end raised a
        // single one.
        Assert.Equal((1, false), (ends, VexoKit.isPremium));
        Assert.Equal((false, true), (game.Get<NoAdsBaseService>().IsActive(), tickets.AdsTicketsEnabled));
    }

    [Fact]
    public void The_basic_time_becomes_premium_with_the_same_end_at_the_next_start()
    {
        using var earlier = new Customer();
        earlier.Buy("no_ads_base");
        earlier.Game.Play(1);
        var end = earlier.Game.Get<NoAdsBaseService>().GetExpireDate();
        // Within the same run the basic time does not count as premium; only the next start turns
        // it into that.
        Assert.False(VexoKit.isPremium);

        using var customer = new Customer(earlier.Disk);

        Assert.Equal((end, true), (customer.Game.Get<NoAdsPremiumService>().GetExpireDate(), VexoKit.isPremium));
    }

    /// <summary>
    /// Bought on day 0, the time ends on day 1 and still runs when the next start is back on day 0.
    /// Bought on day -10, it ended on day -9 and is over by then.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(-10, false)]
    public void A_clock_that_ran_ahead_takes_no_bought_time_and_one_that_is_over_stays_over(int dayOfPurchase, bool runsAtNextStart)
    {
        using var earlier = new Customer();
        var (clock, premium) = (earlier.Game.World.Clock, earlier.Game.Get<NoAdsPremiumService>());
        clock.Shift(TimeSpan.FromDays(dayOfPurchase));
        premium.Activate(24);
        var end = premium.GetExpireDate();
        clock.Shift(TimeSpan.FromDays(400));
        earlier.Game.Play(1.1f);
        Assert.Equal((false, false), (premium.IsActive(), VexoKit.isPremium));
        clock.Shift(TimeSpan.FromDays(-400));
        earlier.Game.Play(1.1f);
        Assert.Equal((true, true), (premium.IsActive(), VexoKit.isPremium));
        // Ahead once more before the files are copied, so the next start also has to cope with a
        // save made under the wrong clock.
        clock.Shift(TimeSpan.FromDays(400));
        earlier.Game.Play(1.1f);

        using var customer = new Customer(earlier.Disk);

        Assert.Equal((end, runsAtNextStart), (customer.Game.Get<NoAdsPremiumService>().GetExpireDate(), VexoKit.isPremium));
    }

    [Theory]
    [InlineData("no_ads_premium")]
    [InlineData("no_ads_base")]
    public void A_time_that_was_bought_in_1970_runs_once_when_the_clock_is_right(string product)
    {
        using var earlier = new Customer();
        var clock = earlier.Game.World.Clock;
        // A negative span that lands the clock on 1 January 1970; shifting by its opposite later
        // keeps the seconds played in between.
        var wrong = new DateTime(1970, 1, 1) - clock.Now;
        clock.Shift(wrong);
        earlier.Buy(product);
        earlier.Game.Play(1.1f);
        clock.Shift(-wrong);
        earlier.Game.Play(0.1f);

        using var customer = new Customer(earlier.Disk);
        customer.Game.Play(1.1f);
        var premium = customer.Game.Get<NoAdsPremiumService>();
        // Both products arrive as premium with about 30 days, counted from the corrected date.
        // Rounding absorbs the seconds already played.
        Assert.Equal((true, 30), (VexoKit.isPremium, Math.Round(premium.GetLeftTime().TotalDays)));

        // One day past the 30, neither kind may be active, so the time was not granted a second
        // time.
        customer.Game.World.Clock.Shift(TimeSpan.FromDays(31));
        customer.Game.Play(1.1f);
        Assert.Equal((false, false), (premium.IsActive(), customer.Game.Get<NoAdsBaseService>().IsActive()));
    }

    [Fact]
    public void Premium_that_was_bought_in_1970_brings_the_basic_time_along_though_the_shop_no_longer_sells_it()
    {
        using var customer = new Customer();
        var (clock, basic) = (customer.Game.World.Clock, customer.Game.Get<NoAdsBaseService>());
        // Removed before the purchase, so the basic time cannot depend on finding its own product
        // in the shop.
        customer.Game.Get<IConfigService>().ShopProductsConfig.Products.RemoveAll(static sold => sold.Type == ShopType.NoAdsBaseOffer);
        var wrong = new DateTime(1970, 1, 1) - clock.Now;
        clock.Shift(wrong);
        customer.Buy("no_ads_premium");
        clock.Shift(-wrong);
        customer.Game.Play(1.1f);

        // The basic time, too, has its 30 days from the corrected date and not from 1970.
        Assert.Equal((true, 30), (basic.IsActive(), Math.Round(basic.GetLeftTime().TotalDays)));
    }
}
