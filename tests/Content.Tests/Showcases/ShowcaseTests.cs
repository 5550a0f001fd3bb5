using Zorvel.Content.Showcases;
using Zorvel.Desktop;

namespace Zorvel.Content.Tests.Showcases;

public class ShowcaseTests
{
    public static TheoryData<string> Names =>
        [.. typeof(Showcase).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Showcase)) && !type.IsAbstract).Select(type => type.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_showcase_runs_without_an_error(string name)
    {
        using var program = new ZorvelProgram(new LaunchOptions { DataFolder = "", Showcase = name }, options => options with { Scripted = true, Silent = true, Seed = 1 });
        var errors = new List<string>();
        program.World.Log.Written += line => errors.AddRange(line.Channel == LogChannel.Error ? [line.Text] : []);

        program.Start();
        for (var i = 0; i < 180; i++)
            program.World.Frame();

        Assert.Empty(errors);
        Assert.NotNull(program.World.Cameras.Main);
    }
}
