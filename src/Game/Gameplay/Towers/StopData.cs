using System.Numerics;

namespace Zorvel.Gameplay.Towers;

/// <summary>Where the player's tower must stop, and how it brakes; the default is an open road.</summary>
/// <param name="DistanceBeforeStop">The gap to keep.</param>
/// <param name="PlayerMustWaiting">Whether a tower that came too near stays there instead of rolling back.</param>
/// <param name="BreakingDistance">How long before the gap it begins to brake.</param>
/// <param name="BreakingSpeed">The part of the wrong speed that is corrected in a frame.</param>
public readonly record struct StopData(
    bool IsExist, Vector2 CurrentPos, float DistanceBeforeStop, bool PlayerMustWaiting, float BreakingDistance, float BreakingSpeed);
