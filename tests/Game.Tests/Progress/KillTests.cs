using System.Diagnostics;
using Engine.Tests;

namespace Zorvel.Tests.Progress;

public class KillTests
{
    private const int Players = 8;
    private const int KillsEach = 25;

    [Fact]
    public void A_killed_game_finds_one_whole_state_again() =>
        Parallel.For(0, Players, new ParallelOptions { MaxDegreeOfParallelism = Players }, PlayAndDie);

    private static void PlayAndDie(int player)
    {
        var random = new Random(player);
        var folder = Directory.CreateTempSubdirectory("killed").FullName;
        using (var game = new SavedGame(folder).Begin())
            BusyPlayer.Save(game, 1);

        var last = 1;
        for (var start = 0; start <= KillsEach; start++)
            last = StartAndKill(folder, last, random);

        Assert.True(last > KillsEach, "Hardly anything was saved.");
        Assert.Empty(Directory.GetFiles(folder, "*.broken"));
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Returns the state that the game found.</summary>
    private static int StartAndKill(string folder, int last, Random random)
    {
        var start = Companion.Of("dotnet", typeof(BusyPlayer).Assembly.Location, folder);
        start.RedirectStandardOutput = true;
        using var game = Process.Start(start)!;
        try
        {
            var found = game.StandardOutput.ReadLine()!.Split(' ').Select(int.Parse).ToList();
            Assert.Equal(11, found.Count);
            var state = Assert.Single(found.Distinct());
            Assert.True(state >= last, $"Found {state} after {last}.");

            for (var line = random.Next(10, 60); line > 0; line--)
                Assert.NotNull(game.StandardOutput.ReadLine());
            Thread.SpinWait(random.Next(100_000));
            return state;
        }
        finally
        {
            game.Kill();
            game.WaitForExit();
        }
    }
}
