using Xunit.Abstractions;
using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Roulette;

namespace Zorvel.Content.Tests.Endurance;

public sealed class GrowthTests(ITestOutputHelper output)
{
    [Fact]
    public void Twice_through_all_levels_and_all_bosses_the_game_holds_no_more_than_after_once()
    {
        using var game = BossVisit.Start();
        var progress = game.Get<GeneralProgressService>();

        PlayTwoLaps(game, progress.LevelsCount, WinLevel);
        PlayTwoLaps(game, game.Get<ConfigAssets>().Bosses.Count, BeatBoss);
    }

    /// <summary>Objects, timers, subscriptions, assets: whatever a round leaves behind has grown by a lap's length at least.</summary>
    private void PlayTwoLaps(PlayedGame game, int rounds, Action<PlayedGame> playRound)
    {
        var before = PlayLap().Things.CountBy(Census.KindOf).ToDictionary();
        var after = PlayLap();

        var grown = after.Things.Where(static thing => !IsBelongings(thing)).GroupBy(Census.KindOf)
            .Where(kind => kind.Count() - before.GetValueOrDefault(kind.Key) >= rounds)
            .Select(kind => $"{kind.Key} grew from {before.GetValueOrDefault(kind.Key)} to {kind.Count()}, as in {after.WayTo(kind.Last())}")
            .ToList();
        output.WriteLine($"{rounds} rounds more: from {before.Values.Sum()} to {after.Things.Count()} objects");
        Assert.True(grown.Count == 0, string.Join('\n', grown.Take(5)));

        Census PlayLap()
        {
            for (var round = 0; round < rounds; round++)
            {
                playRound(game);
                game.GoHome();
                game.Play(3);
            }
            return new Census(game.World);
        }
    }

    /// <summary>The pieces of equipment that the player wins, and their ids.</summary>
    private static bool IsBelongings(object thing) => thing is PlayerStuffData or string;

    private static void WinLevel(PlayedGame game)
    {
        game.Arm(WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun);
        game.StartBattle();
        game.Play(2);
        game.WinLevel();
    }

    private static void BeatBoss(PlayedGame game)
    {
        game.Get<BossKeysCurrencyService>().Amount = 1;
        game.EnterBossMode();
        game.Arm(WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun);
        game.Play(5);
        game.World.Scenes.Find<WeaponRoulettePanel>(includeInactive: false)?.OkButton.Click();
        game.Play(1);
        var boss = game.MeetBoss();
        game.Play(1);
        boss.ForceKill();
    }
}
