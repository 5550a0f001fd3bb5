/*
 * Passes a debug request for a bomb to its listeners, if any.
 */
namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <inheritdoc/>
public sealed class BubbleBoosterDebugActivate : IBubbleBoosterDebugActivate
{
    public event Action? OnActivateBomb;

    public void ActivateBomb() => OnActivateBomb?.Invoke();
}
