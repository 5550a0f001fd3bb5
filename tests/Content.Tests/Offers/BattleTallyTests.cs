using Zorvel.Content.Tests.Modes;
using Zorvel.Framework.Builds;

namespace Zorvel.Content.Tests.Offers;

public sealed class BattleTallyTests
{
    [Fact]
    public void Each_battle_of_a_developers_build_ends_with_its_own_tally()
    {
        using var game = new PlayedGame(launch: usual => usual with { Build = BuildEnvironment.Development });
        List<string> tallies = [];
        game.World.Log.Written += line => tallies.AddRange(line.Text.Contains("Enemies spawned") ? [line.Text] : []);
        game.PlayUntil("enters ZorvelGameLoopState");
        for (var battle = 0; battle < 2; battle++)
        {
            var known = game.Events.FindLastIndex(text => text.EndsWith("enters ZorvelGameLoopState"));
            game.Play(12);
            var events = game.Events[known..];
            game.Level.Player.ForceKill();

            Assert.Contains($"Enemies died: {Count("died")} | Enemies spawned: {Count("spawned")} |", tallies[battle]);
            Assert.DoesNotContain("Damage: 0 ", tallies[battle]);
            game.GoHome();
            game.StartBattle();

            int Count(string happening) => events.Count(text => text.EndsWith($" {happening}"));
        }
    }
}
