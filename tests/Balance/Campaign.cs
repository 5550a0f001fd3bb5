using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes.Classic;
using Zorvel.Services;
using Zorvel.Services.Coins;

namespace Zorvel.Balance;

/// <summary>One player's way through the levels, from the first start of the game.</summary>
public sealed class Campaign : IDisposable
{
    private const float LongestBattle = 900;
    private const float LongestPause = 60;
    private const float SecondsOfFlyingCoins = 4;

    private readonly PlayedGame _game = new();
    private readonly IBuyer _buyer;
    private readonly Finger _finger;
    private readonly Popups _popups;

    /// <param name="seed">Makes the player's hands.</param>
    public Campaign(IBuyer buyer, int seed) => (_buyer, _finger, _popups) = (buyer, new Finger(_game, seed), new Popups(_game));

    /// <summary>Many players of one kind, each with hands of his own.</summary>
    public static IReadOnlyList<IReadOnlyList<Attempt>> PlayMany(Func<IBuyer> makeBuyer, int runs, int levels, int cores)
    {
        var results = new IReadOnlyList<Attempt>[runs];
        Parallel.For(0, runs, new ParallelOptions { MaxDegreeOfParallelism = cores }, run =>
        {
            using var campaign = new Campaign(makeBuyer(), run);
            results[run] = [.. campaign.Play(levels)];
        });
        return results;
    }

    private int Level => _game.Get<GeneralProgressService>().LevelShowNumber;

    /// <summary>Every attempt until the last level is won, or one took too many.</summary>
    public IEnumerable<Attempt> Play(int levels, int mostAttempts = 20)
    {
        _game.PlayUntil(_game.IsIn<ZorvelGameLoopState>, LongestPause);
        var (bought, number) = (new List<Offer>(), 1);
        while (true)
        {
            var attempt = Fight(number, bought);
            yield return attempt;
            if (attempt.IsWon ? attempt.Level == levels : number == mostAttempts)
                yield break;
            number = attempt.IsWon ? 1 : number + 1;
            bought = Prepare();
        }
    }

    public void Dispose() => _game.Dispose();

    private Attempt Fight(int number, IReadOnlyList<Offer> bought)
    {
        var (level, start, tower) = (Level, _game.World.Clock.Time, Describe(_game.Runtime.Tower.Blocks.List));
        var stage = 0;
        _game.PlayUntil(() => !_game.IsIn<ZorvelGameLoopState>(), LongestBattle, () =>
        {
            stage = _game.Get<LevelProgressService>().CurrentStageIndex + 1;
            _finger.Aim();
        });
        _finger.Release();
        return new Attempt(
            level, number, !_game.IsIn<ZorvelDefeatState>(), _game.World.Clock.Time - start, stage,
            _game.Get<InLevelCoinsService>().CoinsInCurrentAttempt, bought, tower);
    }

    /// <summary>Through the screens after a battle to the next one.</summary>
    private List<Offer> Prepare()
    {
        for (var pause = 0f; !_game.IsIn<ZorvelPreLevelState>() && pause < LongestPause; pause++)
        {
            _game.Play(1);
            _popups.TapOne();
        }
        _game.Play(SecondsOfFlyingCoins);
        _popups.Close();
        var home = new HomeScreen(_game, _popups);
        var bought = home.Shop(_buyer);
        home.Start();
        _game.PlayUntil(_game.IsIn<ZorvelGameLoopState>, LongestPause);
        return bought;
    }

    private static string Describe(IEnumerable<Block> blocks) => string.Join(' ', blocks.Select(static block => block.BlockData.weaponData is { } weapon
        ? $"{block.BlockData.blockLvl}{weapon.weaponType.ToString()[0]}{weapon.level}{weapon.stage}"
        : $"{block.BlockData.blockLvl}"));
}
