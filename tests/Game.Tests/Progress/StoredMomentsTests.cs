using Newtonsoft.Json.Linq;
using Zorvel.Progress;
using Zorvel.Progress.Local;
using Zorvel.Tests.Services;

namespace Zorvel.Tests.Progress;

public sealed class StoredMomentsTests
{
    [Fact]
    public void Whatever_a_clock_that_ran_ahead_has_stored_is_moved_back_but_for_bought_times_without_ads()
    {
        using var bench = new ServiceBench();
        var (shop, ahead) = (bench.Get<IShopProgress>(), bench.World.Clock.Now.AddDays(400));
        shop.Model.FreeRewardedData.Data.Add(new());
        shop.Model.FreeRollData.FreeRollsData.Add(new());
        shop.Model.FuelOfferData.LastStartActiveTime = shop.Model.FuelOfferData.OfferLastBoughtDate = Timeouts.ConvertToBinaryString(DateTime.MaxValue);
        bench.Get<IBattleProgress>().Model.FuelData.LastFuelReceivedTime = Timeouts.ConvertToBinaryString(ahead);
        bench.World.Storage.SetTimeout(PlayerKeys.GetCoinsRewardTimeout, ahead);
        foreach (var section in bench.Container.ResolveAll<IPersistent>())
        {
            var model = JObject.FromObject(section.GetData());
            foreach (var moment in model.Descendants().OfType<JValue>().Where(value => value.Type == JTokenType.Date).ToList())
                moment.Value = ahead;
            section.SetData(model.ToObject(section.GetData().GetType())!, notify: false);
        }

        bench.Container.Create<StoredMoments>().Watch();

        var latest = bench.World.Clock.Now.AddDays(5);
        var left = from section in bench.Container.ResolveAll<IPersistent>()
                   from value in JObject.FromObject(section.GetData()).Descendants().OfType<JValue>()
                   where value.Type == JTokenType.Date ? (DateTime)value > latest
                       : long.TryParse((string?)value, out _) && Timeouts.ConvertToDateTime((string)value!) > latest
                   select value.Path;
        Assert.Equal(["NoAdsPremiumData.ExpireDate", "NoAdsBaseData.ExpireDate"], left);
        Assert.Equal(bench.World.Clock.Now, bench.World.Storage.GetTimeout(PlayerKeys.GetCoinsRewardTimeout));
    }
    /// <param name="day">Of January, when it is the fifth.</param>
    [Theory]
    [InlineData("2026-01-05T00:00:00+09:00", 5)]
    [InlineData("2026-01-04T00:00:00-08:00", 4)]
    [InlineData("2026-01-06T00:00:00+14:00", 6)]
    [InlineData("2026-01-07T00:00:00-05:00", 5)]
    public void A_day_is_the_one_that_was_written_wherever_that_was_and_may_be_tomorrows(string written, int day)
    {
        using var bench = new ServiceBench();
        var (quests, shop) = (bench.Get<IDailyQuestProgress>(), bench.Get<IShopProgress>());
        foreach (var section in new IPersistent[] { quests, shop })
        {
            var text = $$"""{"StartedQuestsDate":"{{written}}","DailyOffer":{"StartDate":"{{written}}"} }""";
            section.SetData(SectionReading.Of(section, text).Model!, notify: false);
        }

        bench.Container.Create<StoredMoments>().Watch();

        var expected = new DateTime(2026, 1, day);
        Assert.Equal((expected, expected), (quests.StartedQuestsDate, shop.Model.DailyOfferData.StartDate));
    }
}
