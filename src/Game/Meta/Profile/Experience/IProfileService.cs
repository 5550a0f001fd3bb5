using System.Numerics;
using Zorvel.Data;

namespace Zorvel.Meta.Profile;

/// <summary>The experience and level of the player's profile. While the feature is off, nothing is added and all amounts are 0.</summary>
public interface IProfileService
{
    const int CurrentLevel = -1;

    /// <summary>Before the level rises.</summary>
    event Action? OnExpAdded;

    /// <summary>Once for all levels that one addition has brought, with the level before and after.</summary>
    event Action<PlaceType, int, int>? OnProfileLevelUp;

    /// <summary>The level ends with the first point beyond it.</summary>
    int GetExpForLevelUp(int profileLevel = CurrentLevel);

    /// <summary>Returns what was added.</summary>
    /// <param name="count">0 for what the place gives by itself.</param>
    int AddExp(PlaceType placeType, int count = 0);

    /// <summary>Adds what the place gives and lets the number rise: from the given point for a quest, else from the middle of the screen.</summary>
    Task AddExpWithVisual(PlaceType placeType, Vector2 effectPos = default, bool isLocal = true);

    /// <summary>What the player gets for leaving the levels from one to just below the other, or the one level if both are the same.</summary>
    RewardData GetRewards(int from, int to);

    /// <summary>What a place gives, without giving it.</summary>
    int GetExpForPlace(PlaceType placeType);

    /// <summary>What battles have brought since the last question.</summary>
    int GetExpToShowAfterLevel();
}
