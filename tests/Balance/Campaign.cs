using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes.Classic;
using Zorvel.Services;
using Zorvel.Services.Coins;
using Zorvel.Services.Currencies;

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
    private readonly Thumb _thumb;
    private readonly Popups _popups;

    /// <param name="seed">Makes the player's hands.</param>
    public Campaign(IBuyer buyer, int seed)
    {
        (_buyer, _finger, _thumb, _popups) = (buyer, new Finger(_game, seed), new Thumb(_game, seed), new Popups(_game));
        _game.World.Log.Written += line => Warnings.AddRange(line.Channel == LogChannel.Info ? [] : [$"level {Level}: {line.Text}"]);
    }

    public List<string> Warnings { get; } = [];

    /// <summary>Coins that he is given before he buys, by the number of the level.</summary>
    public Func<int, int>? Gift { get; init; }

    /// <summary>Many players of one kind, each with hands of his own.</summary>
    public static IReadOnlyList<IReadOnlyList<Attempt>> PlayMany(Func<IBuyer> makeBuyer, int runs, int first, int last, int cores)
    {
        var results = new IReadOnlyList<Attempt>[runs];
        Parallel.For(0, runs, new ParallelOptions { MaxDegreeOfParallelism = cores }, run =>
        {
            using var campaign = new Campaign(makeBuyer(), run);
            results[run] = [.. campaign.Play(first, last)];
        });
        return results;
    }

    private int Level => _game.Get<GeneralProgressService>().LevelShowNumber;

    /// <summary>Every attempt until the last level is won, or one took too many.</summary>
    public IEnumerable<Attempt> Play(int first, int last, int mostAttempts = 20)
    {
        _game.PlayUntil(_game.IsIn<ZorvelGameLoopState>, LongestPause);
        var (bought, number) = (first == 1 && Gift == null ? [] : SkipTo(first), 1);
        while (true)
        {
            var attempt = Fight(number, bought);
            yield return attempt;
            if (attempt.IsWon ? attempt.Level == last : number == mostAttempts)
                yield break;
            number = attempt.IsWon ? 1 : number + 1;
            bought = Prepare();
        }
    }

    public void Dispose() => _game.Dispose();

    /// <summary>Every level begins with a bare tower, so nothing is missed by leaving some out.</summary>
    private List<Offer> SkipTo(int level)
    {
        if (level == 1)
        {
            _game.Runtime.Player.ForceKill();
            return Prepare();
        }
        var progress = _game.Get<GeneralProgressService>();
        (progress.LevelIndex, progress.LevelShowNumber) = (level - 2, level - 1);
        _game.WinAtOnce();
        return Prepare();
    }

    private Attempt Fight(int number, IReadOnlyList<Offer> bought)
    {
        var (level, start, tower) = (Level, _game.World.Clock.Time, Describe(_game.Runtime.Tower.Blocks.List));
        var (stage, boosters, sight) = (0, 0, new Sight());
        _game.PlayUntil(() => !_game.IsIn<ZorvelGameLoopState>(), LongestBattle, () =>
        {
            stage = _game.Get<LevelProgressService>().CurrentStageIndex + 1;
            _finger.Aim();
            boosters += _thumb.TryBoost() ? 1 : 0;
            sight.Look(_game);
        });
        _finger.Release();
        return new Attempt(
            level, number, !_game.IsIn<ZorvelDefeatState>(), _game.World.Clock.Time - start, stage,
            _game.Get<InLevelCoinsService>().CoinsInCurrentAttempt, bought, tower)
        {
            Boosters = boosters, Sight = sight, MinutesPlayed = _game.World.Clock.FrameCount * Clock.FrameLength / 60,
        };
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
        if (Gift != null)
            _game.Get<GeneralCoinsService>().Add(Gift(Level));
        new WorkshopVisit(_game).Spend(isRich: Gift != null);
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
