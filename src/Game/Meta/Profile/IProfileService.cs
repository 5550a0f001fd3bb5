using Zorvel.Data;

namespace Zorvel.Meta.Profile;

/// <summary>The experience of the player's profile.</summary>
public interface IProfileService
{
    /// <summary>Returns what was added.</summary>
    /// <param name="count">0 for what the place gives by itself.</param>
    int AddExp(PlaceType placeType, int count = 0);

    /// <summary>What a place gives, without giving it.</summary>
    int GetExpForPlace(PlaceType placeType);
}
