namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <inheritdoc/>
public sealed class BubbleBoosterHealShowUIState : BubbleBoosterShowUIState<BubbleBoosterHealState>
{
    protected override BubbleBoosterView Show(BubblesUI bubbles, float lifeTime) => bubbles.SpawnBubbleHealButton();
}
