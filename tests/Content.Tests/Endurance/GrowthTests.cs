/*
 * Looks for leaks by playing the same rounds lap after lap and comparing a Census taken at home
 * after each lap. One game first goes through all levels and then all bosses. A kind of object
 * fails the test only when it grows in two successive comparisons.
 */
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
    public void Again_through_all_levels_and_all_bosses_the_game_holds_no_more_than_before()
    {
        using var game = BossVisit.Start();
        var progress = game.Get<GeneralProgressService>();

        PlayLaps(game, progress.LevelsCount, WinLevel);
        PlayLaps(game, game.Get<ConfigAssets>().Bosses.Count, BeatBoss);
    }

    /// <summary>
    /// Objects, timers, subscriptions, assets: whatever a round leaves behind grows by a lap's length at least, in each lap. What is
    /// read or made when the game first meets it grows only once.
    /// </summary>
    private void PlayLaps(PlayedGame game, int rounds, Action<PlayedGame> playRound)
    {
        var first = PlayLap().CountKinds();
        var second = PlayLap();
        // With 40 rounds, a kind that counts 100, 140 and 180 after the three laps is reported,
        // while 100, 140 and 140 is cleared by the third. Without a suspect the third lap is not
        // played.
        var suspects = Grown(first, second).ToHashSet();
        if (suspects.Count == 0)
            return;
        var third = PlayLap();
        suspects.IntersectWith(Grown(second.CountKinds(), third));
        Assert.True(suspects.Count == 0, string.Join('\n', suspects.Take(5).Select(kind => $"Grows: {third.WayToLast(kind)}")));

        // A kind that was absent before counts from zero, so a wholly new kind is a suspect once
        // it has as many objects as there were rounds.
        IEnumerable<string> Grown(Dictionary<string, int> before, Census after) =>
            after.CountKinds().Where(kind => kind.Value - before.GetValueOrDefault(kind.Key) >= rounds).Select(static kind => kind.Key);

        Census PlayLap()
        {
            for (var round = 0; round < rounds; round++)
            {
                playRound(game);
                game.GoHome();
                game.Play(3);
            }
            var census = new Census(game.World);
            output.WriteLine($"{census.CountKinds().Values.Sum()} objects after {rounds} rounds more");
            return census;
        }
    }

    private static void WinLevel(PlayedGame game)
    {
        game.Arm(WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun);
        game.StartBattle();
        game.Play(2);
        game.WinLevel();
    }

    private static void BeatBoss(PlayedGame game)
    {
        // Set anew for each round, so that entering the boss mode does not depend on keys left
        // from the last.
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
