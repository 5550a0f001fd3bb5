using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;

namespace Zorvel.Tests.Services;

public sealed class AdsTests : IDisposable
{
    private readonly ServiceBench _bench = new();
    private readonly AdsService _ads;
    private readonly List<bool> _results = [];
    private int _ended;

    public AdsTests()
    {
        _ads = _bench.Start().Get<AdsService>();
        _ads.OnRewardEnded += () => _ended++;
    }

    public void Dispose() => _bench.Dispose();

    [Fact]
    public void A_ticket_pays_in_place_of_a_video_even_if_premium_would_have()
    {
        _bench.Get<NoAdsPremiumService>().Activate(24);
        var tickets = _bench.Get<AdsTicketsCurrencyService>();
        tickets.Add(1);

        Ask();
        Assert.Equal(0, tickets.Amount);
        Assert.Contains("rv_ad_rewarded_getCoins", _bench.Kit.Tracked.Single(tracked => tracked.Name == "ticket_outcome").Parameters);
        Ask();

        Assert.Equal([true, true], _results);
        Assert.Equal(2, _ended);
    }

    [Fact]
    public void A_watched_video_pays_once_for_one_request_at_a_time()
    {
        _bench.Kit.HasVideos = true;
        Ask();
        _bench.Play(0.5f);
        Ask();
        Assert.Empty(_results);

        _bench.Kit.Video!(true);
        _bench.Play(0.1f);

        Assert.Equal([true], _results);
        Assert.Equal(1, _ended);
    }

    [Fact]
    public void After_three_seconds_without_a_video_there_is_no_reward_even_in_a_paused_game()
    {
        _bench.World.Clock.Scale = 0;
        Ask();
        _bench.Play(2.8f);
        Assert.Empty(_results);
        _bench.Play(0.5f);
        Assert.Equal([false], _results);
    }

    [Fact]
    public void Without_a_connection_no_video_is_waited_for()
    {
        (_bench.World.Network.IsOn, _bench.Kit.HasVideos) = (false, true);
        Ask();
        _bench.Play(0.2f);

        Assert.Equal([false], _results);
        Assert.Null(_bench.Kit.Video);
    }

    [Fact]
    public void A_request_that_is_given_up_ends_once_and_makes_room_for_the_next()
    {
        Ask();
        _ads.StopRewardShowing();
        _bench.Play(4);
        Assert.Equal([false], _results);
        Assert.Equal(1, _ended);

        _bench.Kit.HasVideos = true;
        Ask();
        _bench.Play(0.2f);
        Assert.NotNull(_bench.Kit.Video);
    }

    [Fact]
    public void Who_bought_himself_free_of_ads_goes_straight_on_to_the_next_level()
    {
        _bench.Kit.HasVideos = true;
        Assert.True(_ads.ShowInterstitial("ad_interstitial_afterLevel"));
        _bench.Get<NoAdsBaseService>().Activate(24);
        var closed = false;

        Assert.False(_ads.ShowInterstitial("ad_interstitial_afterLevel", () => closed = true));
        Assert.True(closed);

        _bench.World.Clock.Shift(TimeSpan.FromHours(25));
        Assert.True(_ads.ShowInterstitial("ad_interstitial_afterLevel"));
    }

    private void Ask() => _ads.TryShowReward("ad_rewarded_getCoins", null, _results.Add).Forget();
}
