using Zorvel.Services.Analytics;

namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <inheritdoc/>
public sealed class BubbleBoosterBombShowUIState(AnalyticsService analyticsService) : BubbleBoosterShowUIState<BubbleBoosterBombExplosionState>
{
    protected override BubbleBoosterView Show(BubblesUI bubbles, float lifeTime)
    {
        analyticsService.TrackRewardOffer(Placement);
        var view = bubbles.SpawnBubbleBombButton();
        view.Node.Need<BubbleBoosterBombMover>().Move(lifeTime);
        return view;
    }
}
