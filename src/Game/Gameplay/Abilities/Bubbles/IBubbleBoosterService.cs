namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>Lets bubbles float into a classic battle: a bomb or a heal for a video.</summary>
public interface IBubbleBoosterService
{
    /// <summary>Makes the bubbles of the scene.</summary>
    void Initialize();

    /// <summary>From now on they may come.</summary>
    void Subscribe();

    /// <summary>Takes a shown bubble away and prepares the next attempt.</summary>
    void UnSubscribe();

    /// <summary>For testers: the first unused bubble comes now, whatever the rules say, in place of a shown one.</summary>
    void Force();
}
