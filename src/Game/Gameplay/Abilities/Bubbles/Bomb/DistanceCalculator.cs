using Zorvel.Framework.Logging;

namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>Adds up how far the tower rolls, in one span of time after the other.</summary>
public sealed class DistanceCalculator(float requiredTime, float requiredDistance)
{
    private float _distance;
    private float _timer;

    /// <summary>In the last full span it came no farther than the required distance.</summary>
    public bool EnoughDistance { get; private set; }

    public void Measure(float seconds, float distance)
    {
        _timer += seconds;
        _distance += distance;
        if (_timer < requiredTime)
            return;
        EnoughDistance = _distance <= requiredDistance;
        Log.BubbleBooster.Debug($"Passed Distance {_distance}. Required {requiredDistance}");
        _distance = _timer = 0;
    }
}
