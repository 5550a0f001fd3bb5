using NetArchTest.Rules;
using Zorvel.Application;

namespace Zorvel.Tests;

public sealed class FloorTests
{
    /// <summary>From below. All other areas share the floor between these and the application.</summary>
    private static readonly string[] LowerFloors = ["Framework", "Data", "Config", "Progress"];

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
        area == "Application" ? LowerFloors.Length + 1 : LowerFloors.Contains(area) ? Array.IndexOf(LowerFloors, area) : LowerFloors.Length;

    private static IEnumerable<string> Users(string area, string[] used) => used is []
        ? []
        : Types.InAssembly(typeof(ProjectInstaller).Assembly).That().ResideInNamespace($"Zorvel.{area}")
            .ShouldNot().HaveDependencyOnAny([.. used.Select(static other => $"Zorvel.{other}")])
            .GetResult().FailingTypes.Select(static type => $"{type.FullName}: {type.Explanation}");
}
