/*
 * Shows the bomb button for the shared bubble offer, reports the offer to analytics as it appears,
 * whether or not it is clicked, and lets the button move for the given lifetime.
 */
using Zorvel.Config;
using Zorvel.Modes;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;

namespace Zorvel.Gameplay.Abilities.Bubbles;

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
