using Zorvel.Config;
using Zorvel.Modes;
using Zorvel.Services.Ads;

namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>The bubble floats over the battle until it is earned or its time is over.</summary>
/// <typeparam name="TEffect">What its reward leads to.</typeparam>
public abstract class BubbleBoosterShowUIState<TEffect> : BubbleBoosterState where TEffect : BubbleBoosterState
{
    protected const string Placement = "ad_rewarded_bubbleBooster";

    [Inject] private readonly World _world = null!;
    [Inject] private readonly AdsService _adsService = null!;
    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly ModePanels _panels = null!;

    private bool _awaitsVideo;

    public sealed override async Task Enter()
    {
        var lifeTime = _configService.BubbleBoosterConfig.ScreenTimeBoosterUI;
        var view = Show(_panels.GamePanel.Bubbles, lifeTime);
        _world.Events.Add(view.Node.Name, "appeared");
        view.Button.Clicked += () => OnButtonClick().Forget();
        using var leaving = CancellationTokenSource.Token.Register(view.Burst);

        // The time stands during the video, or hardly any bubble would last until its reward and count as used.
        var shown = 0f;
        await _world.Waits.Until(() => !_awaitsVideo && (shown += _world.Clock.RealDelta) >= lifeTime, CancellationTokenSource.Token);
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
            await _adsService.TryShowReward(Placement, null, OnRewardResult);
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
