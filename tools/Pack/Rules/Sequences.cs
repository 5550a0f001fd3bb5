using Zorvel.Config;

namespace Zorvel.Pack.Rules;

/// <summary>Rules that many tables share.</summary>
internal static class Sequences
{
    /// <summary>The rows count up by one, from the given number on.</summary>
    public static void CountUp(
        this Complaints complaints, string file, string column, IEnumerable<int> numbers, int first)
    {
        var expected = first;
        foreach (var (index, number) in numbers.Index())
        {
            if (number != expected)
                complaints.Cell(file, index, column, $"{column} must be {expected} here, as rows are found by their place");
            expected++;
        }

        if (expected == first)
            complaints.Table(file, "the table has no row");
    }

    /// <summary>No value is below the one above it.</summary>
    public static void NeverFall(this Complaints complaints, string file, string column, IEnumerable<float> values)
    {
        var above = float.MinValue;
        foreach (var (index, value) in values.Index())
        {
            if (value < above)
                complaints.Cell(file, index, column, $"{value} is less than the {above} above it");
            above = value;
        }
    }

    /// <summary>Each of the wanted things has one row.</summary>
    public static void OneEach<T>(
        this Complaints complaints, string file, string column, IEnumerable<T> found, IEnumerable<T> wanted)
    {
        var rows = found.ToList();
        complaints.NoneTwice(file, column, rows);
        foreach (var thing in wanted.Except(rows))
            complaints.Table(file, $"{thing} has no row");
    }

    public static void NoneTwice<T>(this Complaints complaints, string file, string column, IEnumerable<T> found)
    {
        var seen = new HashSet<T>();
        foreach (var (index, thing) in found.Index())
        {
            if (!seen.Add(thing))
                complaints.Cell(file, index, column, $"{thing} stands here twice");
        }
    }
}

/// <summary>Numbers on which several rules rest.</summary>
internal static class ConfigsExtensions
{
    /// <summary>The stages of the longest level.</summary>
    public static int StageCount(this Configs configs) =>
        configs.Get<ConfigAssets>().Levels.Select(level => level.LevelConfig.EnemyTowers.Count).DefaultIfEmpty(1).Max();
}
