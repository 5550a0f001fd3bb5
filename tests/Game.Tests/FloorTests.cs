using NetArchTest.Rules;
using Zorvel.Application;

namespace Zorvel.Tests;

public sealed class FloorTests
{
    /// <summary>From below. The interface shows what the features beside it offer, and they use its parts.</summary>
    private static readonly string[][] Floors =
    [
        ["Framework"], ["Data"], ["Config"], ["Progress"], ["Services", "Gameplay"], ["Ui", "Meta"], ["Ui", "Shop"], ["Ui", "Offers"],
        ["Modes"], ["DevTools"], ["Application"],
    ];

    private static readonly string[] Areas =
    [
        .. typeof(ProjectInstaller).Assembly.GetTypes()
            .Select(static type => type.Namespace?.Split('.') is ["Zorvel", var area, ..] ? area : null).OfType<string>().Distinct(),
    ];

    [Fact]
    public void No_area_uses_one_above_it()
    {
        var upwards = Areas.SelectMany(area => Users(area, [.. Areas.Where(other => Lowest(other) > Highest(area))]));

        Assert.Equal(Areas.Order(), Floors.SelectMany(static floor => floor).Distinct().Order());
        Assert.Empty(upwards);
    }

    private static int Lowest(string area) => Array.FindIndex(Floors, floor => floor.Contains(area));

    private static int Highest(string area) => Array.FindLastIndex(Floors, floor => floor.Contains(area));

    private static IEnumerable<string> Users(string area, string[] used) => used is []
        ? []
        : Types.InAssembly(typeof(ProjectInstaller).Assembly).That().ResideInNamespace($"Zorvel.{area}")
            .ShouldNot().HaveDependencyOnAny([.. used.Select(static other => $"Zorvel.{other}")])
            .GetResult().FailingTypes.Select(static type => $"{type.FullName}: {type.Explanation}");
}
