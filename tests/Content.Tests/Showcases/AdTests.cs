using System.Numerics;
using Zorvel.Content.Cards;
using Zorvel.Desktop;

namespace Zorvel.Content.Tests.Showcases;

public class AdTests
{
    [Theory]
    [InlineData("cook", 0, "cook-shuffles", 78, 0, 0, 1)]
    [InlineData("wheel", 3.2, "wheel-bumps-along", 312, 0, 180, 1)]
    [InlineData("wheel", 4.9, "wheel-bumps-along", 312, 0, 180, 0.3, false)]
    [InlineData("wheel", 3.7, "son-pops-up", 0, 0, 0, 0.1, false)]
    [InlineData("bunker", 3.8, "blind-snaps-up", 0, 0, 0, 0.11)]
    [InlineData("cook", 0.3, "fork-drums", 0, 0, -9, 1)]
    [InlineData("tent", 4.9, "tent-lies", 0, 0, 0, 1)]
    [InlineData("hand", 4.9, "suitor-pulls-and-topples", -4, 0, -11, 1)]
    [InlineData("run", 0.5, "belt-runs", -32, 0, 0, 1)]
    [InlineData("run", 3.6, "belt-runs", 0, 0, 0, 1)]
    [InlineData("run", 3.8, "coach-runs", 86, 0, 6, 1)]
    public void A_part_of_a_film_is_where_its_keys_put_it(string film, float second, string part, float x, float y, float turn, float high, bool isShown = true)
    {
        using var program = NewProgram($"Ad:{film}");
        var world = program.World;
        program.Start();
        while (world.Scenes.Find<ProgressBar>() == null)
            world.Frame();
        world.Play(second);

        var shown = world.Scenes.Find<Canvas>()!.Node.Find(part)!;
        Assert.Equal(isShown, shown.IsActive);
        var drawing = world.Drawings[$"ads/{film}"];
        var drawn = drawing[part].Pivot - new Vector2(drawing.Size.X / 2, drawing.Size.Y);
        Assert.Equal(x, shown.LocalPosition.X - drawn.X, 6f);
        Assert.Equal(y, -shown.LocalPosition.Y - drawn.Y, 6f);
        Assert.Equal(turn, -shown.LocalRotation, 1f);
        Assert.Equal(high, shown.LocalScale.Y, 0.02f);
    }

    /// <summary>Also those of whom no case above knows.</summary>
    [Fact]
    public void Every_film_runs_to_its_end()
    {
        using var program = NewProgram("Ad");
        foreach (var sponsor in Sponsors.All)
        {
            var film = AdCard.Show(program.World, sponsor);
            program.World.Play(6);
            Assert.True(film.IsCompletedSuccessfully, $"{sponsor.Film}: {film.Exception?.Message}");
        }
    }

    [Fact]
    public void Each_sponsor_has_his_turn_even_if_every_run_shows_only_one()
    {
        var folder = Directory.CreateTempSubdirectory("ads-").FullName;

        var shown = Enumerable.Range(0, Sponsors.All.Count).Select(_ => ShownByOneRun()).ToList();

        Assert.Equal(shown.Distinct(), shown);
        Directory.Delete(folder, recursive: true);

        Sponsor ShownByOneRun()
        {
            using var world = new World(new WorldOptions { Scripted = true, DataFolder = folder });
            return Sponsors.Next(world.Storage);
        }
    }

    private static ZorvelProgram NewProgram(string showcase) => new(
        new LaunchOptions { DataFolder = "", Showcase = showcase }, static options => options with { Scripted = true, Silent = true, Seed = 1 });
}
