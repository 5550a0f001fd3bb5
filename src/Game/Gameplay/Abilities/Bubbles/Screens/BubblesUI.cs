/*
 * Spawns the bomb's and the heal's bubble from their templates through the container, as children
 * of its own node, and holds the splasher that plays the bomb's flash on the same screen.
 */
namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>The layer of the battle's screen on which bubbles float.</summary>
public sealed class BubblesUI : Component
{
    [Inject] private readonly Container _container = null!;

    public required Template BubbleBombButton { get; init; }

    public required Template BubbleHealButton { get; init; }

    public required BubbleBoosterBombSplasher Splasher { get; init; }

    public BubbleBoosterView SpawnBubbleBombButton() => _container.Spawn<BubbleBoosterView>(BubbleBombButton, Node);

    public BubbleBoosterView SpawnBubbleHealButton() => _container.Spawn<BubbleBoosterView>(BubbleHealButton, Node);
}
