/*
 * Checks that a clock running 400 days ahead earns the player nothing once it is set right, and
 * that refills then come at their usual times. UseUp spends what is renewed, the clock is
 * corrected in the running game or by starting another from the saved files, and Stock puts all
 * the counters into one line of text. Comparing that line after one second, one minute and the
 * next midnight shows exactly which counter moved.
 */
using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Portals;
using Zorvel.Shop.Store;

namespace Zorvel.Content.Tests.Shop;

public sealed class ClockTests
{
    private static readonly TimeSpan Ahead = TimeSpan.FromDays(400);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_clock_that_ran_ahead_gives_nothing_when_it_is_set_right_and_everything_comes_as_usual_then(bool isSetRightWhilePlaying)
    {
        var customer = new Customer();
        // Shifted before the first second is played, so the used-up stock belongs to the wrong
        // day.
        customer.Game.World.Clock.Shift(Ahead);
        customer.Game.Play(1);
        UseUp(customer);
        if (isSetRightWhilePlaying)
        {
            customer.Game.World.Clock.Shift(-Ahead);
        }
        else
        {
            // Here the wrong time is still in force when the files are copied. The next customer
            // starts from them on a clock that was not shifted.
            customer.Game.Play(1);
            var disk = customer.Disk;
            customer.Dispose();
            customer = new Customer(disk);
        }
        // A using variable cannot be reassigned, so it is declared only once it is settled which
        // customer is left.
        using var _ = customer;
        var clock = customer.Game.World.Clock;

        customer.Game.Play(1);
        Assert.Equal("fuel 0, keys 0, boss videos 1, gifts taken 1, rolls taken 1, quests of day 2", Stock(customer));
        clock.Shift(TimeSpan.FromMinutes(1));
        customer.Game.Play(1);
        Assert.Equal("fuel 1, keys 0, boss videos 1, gifts taken 1, rolls taken 1, quests of day 2", Stock(customer));
        // Moves to exactly the next midnight: at 15:30 the shift is eight and a half hours.
        clock.Shift(clock.Today.AddDays(1) - clock.Now);
        customer.Game.Play(1);
        Assert.Equal("fuel 100, keys 3, boss videos 0, gifts taken 0, rolls taken 0, quests of day 3", Stock(customer));
    }

    private static void UseUp(Customer customer)
    {
        var game = customer.Game;
        game.Get<FuelCurrencyService>().Amount = 0;
        (game.Get<BossKeysCurrencyService>().Amount, game.Get<IBossProgress>().AdsWatchedCount) = (0, 1);
        game.Get<FreeRewardedService>().MarkFreeRewardTaken(Gift(game));
        game.Get<PortalService>().MarkFreeRollRewardTaken(PortalType.Items, LootBoxSizeType.Small);
    }

    private static string Stock(Customer customer)
    {
        var game = customer.Game;
        var (free, portals, gift) = (game.Get<FreeRewardedService>(), game.Get<PortalService>(), Gift(game));
        var rolls = portals.GetTargetLootBoxData(PortalType.Items, LootBoxSizeType.Small)!.ForRewardCount;
        _ = free.HasFreeReward(gift);
        // Taken is the full count less what is still available, so 3 with 2 left reads as 1.
        return $"fuel {game.Get<FuelCurrencyService>().Amount}, keys {game.Get<BossKeysCurrencyService>().Amount}, "
            + $"boss videos {game.Get<IBossProgress>().AdsWatchedCount}, gifts taken {gift.RewardCount - free.GetAvailableAdsCount(gift)}, "
            + $"rolls taken {rolls - portals.GetAvailableForAdsCount(PortalType.Items, LootBoxSizeType.Small)}, "
            + $"quests of day {game.Get<IDailyQuestProgress>().CurrentQuestDay}";
    }

    private static ShopData Gift(PlayedGame game) => game.Get<IConfigService>().ShopProductsConfig.GetData("reward_gems")!;
}
