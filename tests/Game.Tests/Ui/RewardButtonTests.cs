/*
 * Checks when a reward button pays and which of its badges show meanwhile. The constructor grants
 * one ticket, sets the button up and spawns it. StartVideo spends that ticket first, so that the
 * click leads to a video, whose end the tests then report through Kit.Video. The payouts are
 * counted in _rewards.
 */
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;
using Zorvel.Tests.Services;
using Zorvel.Ui.Buttons;

namespace Zorvel.Tests.Ui;

public sealed class RewardButtonTests : IDisposable
{
    private readonly ServiceBench _bench = new();
    private readonly Node _video = new RectNode("Video");
    /// <summary>
    /// Asleep at first, so finding it active shows that the button woke it.
    /// </summary>
    private readonly Node _waiting = new RectNode("Waiting").Asleep();
    private readonly Node _ready = new RectNode("Ready");
    private readonly CollectX2RewardButton _button;
    private int _rewards;

    public RewardButtonTests()
    {
        _bench.Start();
        _bench.Get<AdsTicketsCurrencyService>().Add(1);
        var tickets = new UITicketsGroup { TicketIcon = new Image() };
        _button = new CollectX2RewardButton
        {
            RewardLoaderStatesRoot = _video, TicketsGroup = tickets, LoadingObjects = { _waiting }, DefaultObjects = { _ready },
        };
        _button.SetKey("ad_rewarded_coinsX2");
        _button.OnRewardReceivedEvent += () => _rewards++;
        // The template hands out the very nodes held in the fields, so the tests can watch the
        // spawned button through them.
        var template = new Template("Button", () => new RectNode { _button, _video, _waiting, _ready, new RectNode("Tickets") { tickets } });
        _bench.Container.Spawn(template);
    }

    public void Dispose() => _bench.Dispose();

    [Fact]
    public void A_ticket_pays_at_once_and_the_badges_follow()
    {
        Assert.Equal((true, false), (_button.TicketsGroup.Node.ActiveSelf, _video.ActiveSelf));

        _button.Click();
        _bench.Play(0.1f);

        Assert.Equal(1, _rewards);
        // The click used up the only ticket, so the video badge takes over.
        Assert.Equal((false, true), (_button.TicketsGroup.Node.ActiveSelf, _video.ActiveSelf));
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void While_a_video_runs_the_button_waits(bool isWatched, int rewards)
    {
        StartVideo();
        Assert.Equal((true, false), (_waiting.ActiveSelf, _ready.ActiveSelf));

        // A video that was not watched to its reward also makes the button ready again, but pays
        // nothing.
        _bench.Kit.Video!(isWatched);
        _bench.Play(0.1f);

        Assert.Equal((false, true, rewards), (_waiting.ActiveSelf, _ready.ActiveSelf, _rewards));
    }

    [Fact]
    public void A_button_that_is_gone_grants_nothing()
    {
        StartVideo();
        _button.Node.Destroy();
        // Lets the destruction take effect before the video reports its end.
        _bench.Play(0.1f);

        _bench.Kit.Video!(true);
        _bench.Play(0.1f);

        Assert.Equal(0, _rewards);
    }

    private void StartVideo()
    {
        _bench.Get<AdsTicketsCurrencyService>().Spend(1);
        _bench.Kit.HasVideos = true;
        _button.Click();
        _bench.Play(0.1f);
    }
}
