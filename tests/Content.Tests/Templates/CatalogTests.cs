/*
 * Loads the templates of the game through a real program and compares the panels with their
 * numbers. Addresses finds by reflection what can be loaded, and the boss table adds the addresses
 * that its rows imply. Loading advances only while the test calls Frame on the world, so the test
 * drives the frames itself.
 */
using System.Reflection;
using Zorvel.Config;
using Zorvel.Config.Tables;
using Zorvel.Content.Templates;
using Zorvel.Content.Tests.Modes;
using Zorvel.Desktop;
using Zorvel.Framework.Panels;

namespace Zorvel.Content.Tests.Templates;

public sealed class CatalogTests : IDisposable
{
    /// <summary>
    /// The data folder gets a new name for each instance, so that no saved state passes between
    /// tests, while the cache folder is the one PlayedGame names.
    /// </summary>
    private readonly ZorvelProgram _program = new(
        new LaunchOptions { DataFolder = Path.Combine(Path.GetTempPath(), $"catalog-{Guid.NewGuid():N}") }, options => options with { Scripted = true, CacheFolder = PlayedGame.Cache });

    public void Dispose() => _program.Dispose();

    /// <summary>Finds misspelt drawings and sounds, parts that do not fit together, and bosses who have only their row.</summary>
    [Fact]
    public void Every_template_can_be_loaded()
    {
        var world = _program.World;
        var named = new ConfigAssets(new ShippedTables(world)).Bosses.Select(boss => $"BossTemplates/{boss.Name}");
        // Union drops the bosses already found by reflection. A boss without a function keeps its
        // address here, and its load then fails.
        var loads = Addresses().Union(named).Select(address => (address, load: world.Assets.Load<Template>(address))).ToList();
        for (var frames = 0; frames < 1000 && loads.Exists(load => !load.load.IsCompleted); frames++)
            world.Frame();

        // A load still pending after 1000 frames has no exception and is reported as taking too
        // long.
        Assert.Empty(loads.Where(load => !load.load.IsCompletedSuccessfully)
            .Select(load => $"{load.address}: {load.load.Exception?.InnerException?.Message ?? "takes too long"}"));
    }

    [Fact]
    public void Every_panel_bears_the_number_of_its_template() =>
        Assert.All(Panels.All().GamePanelsAssetReferences, panel =>
            Assert.Equal((int)panel.PanelName, IndexGenerator.GenerateIndex(panel.AssetReference.RuntimeKey.Split('/')[1])));

    /// <summary>
    /// A template is a public static function of a catalog class that takes just a World and
    /// returns a Node; its address is type name, slash, function name.
    /// </summary>
    private static IEnumerable<string> Addresses() =>
        from type in typeof(Panels).Assembly.GetTypes()
        where type.IsDefined(typeof(CatalogAttribute))
        from function in type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
        where function.GetParameters() is [{ ParameterType: var parameter }] && parameter == typeof(World)
            && function.ReturnType.IsAssignableTo(typeof(Node))
        select $"{type.Name}/{function.Name}";
}
