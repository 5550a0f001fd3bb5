using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;

namespace Zorvel.Content.Tests.Modes;

public sealed class ProgramEndTests
{
    private const int Coins = 120;

    /// <param name="isDecided">The hero has died just before.</param>
    /// <param name="isKilled">The program gets no time for an orderly end.</param>
    /// <param name="given">What the next start finds in the wallet of the mode; that of the other stays empty.</param>
    [Theory]
    [InlineData(false, false, false, Coins)]
    [InlineData(false, true, false, Coins)]
    [InlineData(false, true, true, Coins)]
    [InlineData(false, false, true, 0)]
    [InlineData(true, false, false, Coins)]
    [InlineData(true, true, false, Coins)]
    [InlineData(true, false, true, 0)]
    public void Who_closes_the_window_in_a_battle_has_left_it_with_its_coins(bool isBoss, bool isDecided, bool isKilled, int given)
    {
        using var game = isBoss ? BossVisit.Start() : new PlayedGame();
        if (isBoss)
        {
            game.EnterBossMode();
            game.MeetBoss();
        }
        else
        {
            game.PlayUntil("enters ZorvelGameLoopState");
        }
        var before = Purse(game);
        game.Get<InLevelCoinsService>().AddCoinsInCurrentAttempt(Coins, isConversion: false);
        if (isDecided)
            game.Level.Player.ForceKill();
        game.Play(isDecided ? 1 : 0.1f);

        if (!isKilled)
            game.World.Quit();
        var disk = Directory.GetFiles(game.World.DataFolder.Path, "*.json").ToDictionary(file => Path.GetFileName(file), File.ReadAllBytes);

        using var next = new PlayedGame(launch: usual =>
        {
            foreach (var (name, content) in disk)
                File.WriteAllBytes(Path.Combine(usual.DataFolder, name), content);
            return usual;
        });
        next.PlayUntil("enters ZorvelPreLevelState");
        var after = Purse(next);
        Assert.Equal(isBoss ? (0, given) : (given, 0), (after.Classic - before.Classic, after.Boss - before.Boss));
        Assert.Equal(given, after.Total - before.Total);
        if (!isDecided)
            Assert.Equal(!isBoss && given > 0 ? 1 : 0, after.Deaths - before.Deaths);
        Assert.Empty(game.Errors);

        (long Classic, long Boss, int Total, int Deaths) Purse(PlayedGame played)
        {
            var (purse, battle, boss) = (played.Get<ICurrencyProgress>().Model, played.Get<IBattleProgress>().Model, played.Get<IBossProgress>().Model);
            return (purse.CoinsLevel, purse.CoinsBoss, isBoss ? boss.TotalCoinsEarnedInLevel : battle.TotalCoinsEarnedInLevel,
                played.Get<GeneralProgressService>().PlayerDeathCount);
        }
    }
}
