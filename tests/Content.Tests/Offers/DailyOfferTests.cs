using Zorvel.Content.Tests.Shop;
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Offers.Daily;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Content.Tests.Offers;

public sealed class DailyOfferTests : IDisposable
{
    private readonly Customer _customer = new();

    private DailyOfferService Offer => _customer.Game.Get<DailyOfferService>();

    private long Gears => _customer.Game.Get<GearsCurrencyService>().Amount;

    private long Details => WeaponTypes.All.Sum(weapon => _customer.Game.Get<WeaponDetailsCurrencyService>().GetDetailsCount(weapon));

    public void Dispose() => _customer.Dispose();

    [Fact]
    public void Each_day_sells_the_next_step_and_gives_what_its_card_names()
    {
        List<int> steps = [];
        for (var day = 0; day < 6; day++)
        {
            var (promised, gears, details) = (Offer.CurrentReward, Gears, Details);
            steps.Add(Offer.CurrentStep);
            BuyToday();
            Assert.Equal((promised.Gears, promised.ChipsCount), (Gears - gears, Details - details));

            var clock = _customer.Game.World.Clock;
            _customer.Wait((clock.Today.AddDays(1).AddSeconds(-2) - clock.Now).TotalHours);
            Assert.False(Offer.CanShowOffer());
            _customer.Game.Play(1.2f);
            Assert.True(Offer.CanShowOffer());
        }

        Assert.Equal([0, 1, 2, 3, 4, 4], steps);
    }

    [Theory]
    [InlineData(6, 3)]
    [InlineData(15, 1)]
    [InlineData(90, 0)]
    public void Each_week_away_leads_a_step_down(int daysAway, int step)
    {
        Assert.Equal(PurchaseStatus.Successful, _customer.Buy("daily_offer_3"));

        _customer.Wait(daysAway * 24);

        Assert.Equal((step, true), (Offer.CurrentStep, Offer.CanShowOffer()));
    }

    [Fact]
    public void The_details_of_a_day_are_for_other_weapons_than_those_of_the_last()
    {
        var known = _customer.Game.Get<IWeaponLevelKitService>().AllOpenedWeaponTypes;
        var data = _customer.Game.Get<IShopProgress>().Model.DailyOfferData;
        for (var day = 0; day < 10; day++)
        {
            data.YesterdayClaimedWeaponTypes = [.. known.Skip(2)];

            var drawn = _customer.Game.Get<DailyOfferRewardService>().Draw(new() { Chips = [5, -1, 0] });

            Assert.Equal(known.Take(2).Order(), data.YesterdayClaimedWeaponTypes.Take(2).Order());
            Assert.Equal(data.YesterdayClaimedWeaponTypes[0], drawn.WeaponLevelingDetailsRewards.Single().weaponType);
            Assert.NotEqual(WeaponType.None, data.YesterdayClaimedWeaponTypes[2]);
        }
    }

    private void BuyToday()
    {
        Assert.Equal(PurchaseStatus.Successful, _customer.Buy(Offer.GetShopData()!.ProductId));
    }
}
