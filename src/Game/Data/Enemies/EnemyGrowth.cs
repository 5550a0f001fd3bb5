namespace Zorvel.Data;

/// <summary>
/// How a value of all enemies grows with the level: by a factor for each level at first, from a certain level on by the
/// segments of a table, of which every passed one counts in full.
/// </summary>
public sealed record EnemyGrowth(float UpCoef, int ChangeLevel, IReadOnlyList<EnemyGrowthSegment> Segments)
{
    public float Apply(float start, int level)
    {
        var value = start * MathF.Pow(UpCoef, Math.Min(level, ChangeLevel) - 1);
        if (level <= ChangeLevel)
            return value;
        for (var i = 0; i < Segments.Count && (i == 0 || Segments[i].FromLevel <= level); i++)
        {
            var end = i + 1 < Segments.Count ? Math.Min(level, Segments[i + 1].FromLevel) : level;
            value *= Segments[i].Factor(end);
        }
        return value;
    }
}
