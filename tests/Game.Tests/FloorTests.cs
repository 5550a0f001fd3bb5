/*
 * Guards the layering of the game's namespaces by reflection over the assembly that holds
 * ProjectInstaller. Areas are listed from lowest to highest, and for each one Users gathers the
 * types that depend on an area further up. A new top-level area must be added to the list, or the
 * comparison of names fails.
 */
using NetArchTest.Rules;
using Zorvel.Application;

namespace Zorvel.Tests;

public sealed class FloorTests
{
    private static readonly string[][] FromBelow =
    [
        ["Framework"], ["Data"], ["Config"], ["Progress"], ["Services"], ["Gameplay"], ["Ui"], ["Meta"], ["Shop"], ["Offers"], ["Modes"], ["DevTools"],
        ["Application"],
    ];

    [Fact]
    public void No_area_uses_one_above_it()
    {
        var areas = typeof(ProjectInstaller).Assembly.GetTypes()
            .Select(static type => type.Namespace?.Split('.') is ["Zorvel", var area, ..] ? area : null).OfType<string>().Distinct();

        // Config, at index 2, is checked against all from Progress upwards. Areas that share a
        // floor would not be checked against each other.
        var upwards = FromBelow.Index().SelectMany(static floor => floor.Item.SelectMany(area => Users(area, [.. FromBelow.Skip(floor.Index + 1).SelectMany(static above => above)]))).ToList();

        Assert.Equal(areas.Order(), FromBelow.SelectMany(static floor => floor).Order());
        Assert.True(upwards.Count == 0, string.Join('\n', upwards));
    }

    /// <summary>
    /// The top floor has nothing above it, so it is answered with an empty list before any rule is
    /// built.
    /// </summary>
    private static IEnumerable<string> Users(string area, string[] used) => used is []
        ? []
        : Types.InAssembly(typeof(ProjectInstaller).Assembly).That().ResideInNamespace($"Zorvel.{area}")
            .ShouldNot().HaveDependencyOnAny([.. used.Select(static other => $"Zorvel.{other}")])
            .GetResult().FailingTypes.Select(static type => $"{type.FullName}: {type.Explanation}");
}
