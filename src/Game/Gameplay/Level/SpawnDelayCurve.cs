namespace Zorvel.Gameplay.Level;

/// <summary>A value over time: straight lines between keys, level before the first and after the last.</summary>
public sealed class SpawnDelayCurve(IReadOnlyList<SpawnDelayKey> keys)
{
    public IReadOnlyList<SpawnDelayKey> Keys => keys;

    public float Evaluate(float time)
    {
        if (keys.Count == 0)
            return 0;

        for (var i = 1; i < keys.Count; i++)
        {
            if (time < keys[i].Time)
                return Between(keys[i - 1], keys[i], time);
        }

        return keys[^1].Delay;
    }

    private static float Between(SpawnDelayKey from, SpawnDelayKey to, float time) =>
        float.Lerp(from.Delay, to.Delay, Math.Max(time - from.Time, 0) / (to.Time - from.Time));
}
