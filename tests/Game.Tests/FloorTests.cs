using NetArchTest.Rules;
using Zorvel.Application;

namespace Zorvel.Tests;

public sealed class FloorTests
{
    /// <summary>From below. All areas that are not named share the floor between the last two.</summary>
    private static readonly string[][] Floors =
        [["Framework"], ["Data"], ["Config"], ["Progress"], ["Services", "Gameplay"], [], ["DevTools"], ["Application"]];

    private static readonly string[] Areas =
    [
        .. typeof(ProjectInstaller).Assembly.GetTypes()
            .Select(static type => type.Namespace?.Split('.') is ["Zorvel", var area, ..] ? area : null).OfType<string>().Distinct(),
    ];

    [Fact]
    public void No_area_uses_one_above_it()
    {
        var upwards = Areas.SelectMany(area => Users(area, [.. Areas.Where(other => FloorOf(other) > FloorOf(area))]));

        Assert.Empty(upwards);
    }

    private static int FloorOf(string area) =>
        Array.FindIndex(Floors, floor => floor.Contains(area)) is >= 0 and var floor ? floor : Array.FindIndex(Floors, static floor => floor is []);

    private static IEnumerable<string> Users(string area, string[] used) => used is []
        ? []
        : Types.InAssembly(typeof(ProjectInstaller).Assembly).That().ResideInNamespace($"Zorvel.{area}")
            .ShouldNot().HaveDependencyOnAny([.. used.Select(static other => $"Zorvel.{other}")])
            .GetResult().FailingTypes.Select(static type => $"{type.FullName}: {type.Explanation}");
}
