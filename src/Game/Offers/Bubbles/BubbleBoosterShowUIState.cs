using Zorvel.Config;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Panels;

namespace Zorvel.Offers.Bubbles;

/// <summary>The bubble floats over the battle until it is earned or its time is over.</summary>
/// <typeparam name="TEffect">What its reward leads to.</typeparam>
public abstract class BubbleBoosterShowUIState<TEffect>(
    World world, AdsService adsService, IConfigService configService, ModePanels panels) : BubbleBoosterState
    where TEffect : BubbleBoosterState
{
    protected const string Placement = "ad_rewarded_bubbleBooster";

    private bool _awaitsVideo;

    public sealed override async Task Enter()
    {
        var lifeTime = configService.BubbleBoosterConfig.ScreenTimeBoosterUI;
        var view = Show(panels.GamePanel.Bubbles, lifeTime);
        world.Events.Add(view.Node.Name, "appeared");
        view.Button.Clicked += () => OnButtonClick().Forget();
        using var leaving = CancellationTokenSource.Token.Register(view.Burst);

        // The time stands during the video, or hardly any bubble would last until its reward and count as used.
        var shown = 0f;
        await world.Waits.Until(() => !_awaitsVideo && (shown += world.Clock.RealDelta) >= lifeTime, CancellationTokenSource.Token);
        Bubble.StopMachine();
    }

    protected abstract BubbleBoosterView Show(BubblesUI bubbles, float lifeTime);

    private async Task OnButtonClick()
    {
        if (_awaitsVideo)
            return;
        _awaitsVideo = true;
        try
        {
            await adsService.TryShowReward(Placement, null, OnRewardResult);
        }
        finally
        {
            _awaitsVideo = false;
        }
    }

    /// <summary>A video can outlast its battle, and then there is no tower left to help.</summary>
    private void OnRewardResult(bool isEarned)
    {
        if (!isEarned || Bubble.Attempt.IsCancellationRequested || Bubble.BoosterWasActivated)
            return;
        Bubble.BoosterWasActivated = true;
        Bubble.EnterState<TEffect>();
    }
}

/// <inheritdoc/>
public sealed class BubbleBoosterBombShowUIState(
    World world, AdsService adsService, IConfigService configService, ModePanels panels, AnalyticsService analyticsService)
    : BubbleBoosterShowUIState<BubbleBoosterBombExplosionState>(world, adsService, configService, panels)
{
    protected override BubbleBoosterView Show(BubblesUI bubbles, float lifeTime)
    {
        analyticsService.TrackRewardOffer(Placement);
        var view = bubbles.SpawnBubbleBombButton();
        view.Node.Need<BubbleBoosterBombMover>().Move(lifeTime);
        return view;
    }
}

/// <inheritdoc/>
public sealed class BubbleBoosterHealShowUIState(World world, AdsService adsService, IConfigService configService, ModePanels panels)
    : BubbleBoosterShowUIState<BubbleBoosterHealState>(world, adsService, configService, panels)
{
    protected override BubbleBoosterView Show(BubblesUI bubbles, float lifeTime) => bubbles.SpawnBubbleHealButton();
}
