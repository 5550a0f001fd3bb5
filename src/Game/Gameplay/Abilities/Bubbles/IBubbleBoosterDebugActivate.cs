namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>Lets a developer call up the first unused bubble, whatever the rules say.</summary>
public interface IBubbleBoosterDebugActivate
{
    event Action? OnActivateBomb;

    void ActivateBomb();
}
