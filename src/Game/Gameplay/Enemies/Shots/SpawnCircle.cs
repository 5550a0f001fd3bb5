using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Where and how fast a spawner lets others out: at its points in turn, each time somewhere within that point's radius.</summary>
/// <param name="Points">None lets nobody out.</param>
/// <param name="Count">How many come of one attack.</param>
/// <param name="Seconds">In how long a time.</param>
public sealed record SpawnCircle(IReadOnlyList<(Node Place, float Radius)> Points, int Count, float Seconds = 0.8f)
{
    /// <summary>The steps of a routine.</summary>
    public IEnumerator<Pause> Run(Action<Vector2> spawn)
    {
        for (var i = 0; i < Count && Points.Count > 0; i++)
        {
            var (place, radius) = Points[i % Points.Count];
            spawn(place.Position + radius * RandomExtensions.InsideUnitCircle());
            yield return Pause.Seconds(Seconds / Count);
        }
    }
}
