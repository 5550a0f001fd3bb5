/*
 * Shows the heal button for the shared bubble offer; the base class does the waiting and, once the
 * reward is earned, enters BubbleBoosterHealState.
 */
using Zorvel.Config;
using Zorvel.Modes;
using Zorvel.Services.Ads;

namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <inheritdoc/>
public sealed class BubbleBoosterHealShowUIState(World world, AdsService adsService, IConfigService configService, ModePanels panels)
    : BubbleBoosterShowUIState<BubbleBoosterHealState>(world, adsService, configService, panels)
{
    protected override BubbleBoosterView Show(BubblesUI bubbles, float lifeTime) => bubbles.SpawnBubbleHealButton();
}
