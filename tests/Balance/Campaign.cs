using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Meta.Checkpoint;
using Zorvel.Meta.Events;
using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Balance;

/// <summary>One player's way through the levels, from the first start of the game. He plays an hour a day.</summary>
public sealed class Campaign : IDisposable
{
    private const float LongestBattle = 900;
    private const float LongestPause = 60;
    private const float SecondsOfFlyingCoins = 4;
    private const float MinutesADay = 60;

    private readonly TrialGame _game;
    private readonly PlayerKind _kind;
    private readonly Random _whim;
    private readonly Finger _finger;
    private readonly Thumb _thumb;
    private readonly Popups _popups;
    private readonly Errands _errands;
    private int _days = 1;

    /// <param name="seed">Makes the player's hands and his luck.</param>
    public Campaign(PlayerKind kind, int seed)
    {
        _game = new TrialGame(seed + 1);
        (_kind, _whim, _errands) = (kind, new Random(seed), new Errands(_game, kind.Habits));
        (_finger, _thumb, _popups) = (new Finger(_game, seed), new Thumb(_game, seed), new Popups(_game));
        new MutedPopups(_game.World).MuteAllBut(PopupStep.Experience);
        _game.World.Particles.IsOn = false;
        _game.World.Log.Written += line => Warnings.AddRange(line.Channel == LogChannel.Info ? [] : [$"level {Level}: {line.Text}"]);
    }

    public List<string> Warnings { get; } = [];

    /// <summary>Coins that he has whenever he buys, by the number of the level. With them come all evolutions and high slots.</summary>
    public Func<int, int>? Gift { get; init; }

    /// <summary>He gives up when so many attempts at one level or boss are lost.</summary>
    public int MostAttempts { get; init; } = 20;

    private int Level => _game.Get<GeneralProgressService>().LevelShowNumber;

    private float MinutesPlayed => _game.World.Clock.RealTime / 60;

    private bool IsFighting => _game.IsIn<ZorvelGameLoopState>() || _game.IsIn<ZorvelBossGameLoopState>();

    /// <summary>Many players of one kind, each with hands of his own.</summary>
    public static IReadOnlyList<IReadOnlyList<Attempt>> PlayMany(PlayerKind kind, int runs, int first, int last, int cores)
    {
        var results = new IReadOnlyList<Attempt>[runs];
        Parallel.For(0, runs, new ParallelOptions { MaxDegreeOfParallelism = cores }, run =>
        {
            using var campaign = new Campaign(kind, run);
            results[run] = [.. campaign.Play(first, last)];
        });
        return results;
    }

    /// <summary>Every attempt until the last level is won or he gives up. Between two levels he goes to one boss, if he has a key.</summary>
    public IEnumerable<Attempt> Play(int first, int last)
    {
        _game.PlayUntil(() => IsFighting, LongestPause);
        if (first > 1 || Gift != null)
            SkipTo(first);
        for (var level = first; level <= last; level++)
        {
            foreach (var attempt in VisitBoss().Concat(Try(level)))
                yield return attempt;
            if (Level == level)
                yield break;
        }
    }

    public void Dispose() => _game.Dispose();

    /// <summary>He comes there with what a new player has.</summary>
    private void SkipTo(int level)
    {
        if (level == 1)
            _game.Level.Player.ForceKill();
        else
            _game.SkipTo(level);
        ComeHome();
    }

    private IEnumerable<Attempt> VisitBoss()
    {
        if (!_kind.Habits.HasFlag(Habits.Bosses) || !_game.IsAtHome || !_game.IsOpen<EventPageDefinition>() || !_game.Get<IBossModeService>().HasAnyKeys())
            yield break;
        var number = _game.Get<NextBoss>().Number;
        _errands.Run();
        _popups.Close();
        GoTo(GameMode.Boss);
        foreach (var attempt in Try(number))
            yield return attempt;
        if (_game.IsIn<ZorvelBossPreLevelState>())
            GoTo(GameMode.Classic);
    }

    private void GoTo(GameMode mode)
    {
        _game.Get<ModeChange>().To(mode).Forget();
        _game.PlayUntil(() => !_game.IsAtHome, LongestPause);
        ComeHome();
    }

    private IEnumerable<Attempt> Try(int level)
    {
        for (var number = 1; number <= MostAttempts; number++)
        {
            var attempt = Fight(level, number, IsFighting ? [] : Prepare());
            ComeHome();
            yield return attempt;
            if (attempt.IsWon)
                yield break;
        }
    }

    private List<Offer> Prepare()
    {
        if (Gift != null)
        {
            _game.Get<GeneralCoinsService>().Reset();
            _game.Get<GeneralCoinsService>().Add(Gift(Level));
            _errands.Spoil(Level);
        }
        if (_game.IsIn<ZorvelPreLevelState>())
        {
            _errands.Run();
            _game.Find<ZorvelPreLevelPanel>()!.GoPage(PageId.Battle, isForceShowed: false);
        }
        _popups.Close();
        var home = new HomeScreen(_game, _popups);
        var bought = home.Shop(_kind.Buyer);
        home.StartBattle();
        _game.PlayUntil(() => IsFighting, LongestPause);
        return bought;
    }

    private Attempt Fight(int level, int number, IReadOnlyList<Offer> bought)
    {
        var (isBoss, start, tower) = (_game.IsIn<ZorvelBossGameLoopState>(), _game.World.Clock.Time, Describe(_game.Level.Tower.Blocks.List));
        var (stage, boosters, sight, belongings) = (0, 0, new Sight(), Belongings.Of(_game));
        var (stages, hasJumped) = (isBoss ? null : _game.Get<LevelProgressService>(), !isBoss && TryJump());
        _game.PlayUntil(() => !IsFighting, LongestBattle, () =>
        {
            stage = stages?.CurrentStageIndex + 1 ?? 1;
            _finger.Aim();
            boosters += _kind.Habits.HasFlag(Habits.Boosters) && _thumb.TryBoost() ? 1 : 0;
            sight.Look(_game);
            if (_game.World.Clock.Scale == 0)
                _popups.TapOne();
        });
        _finger.Release();
        var isWon = !_game.IsIn<ZorvelDefeatState>() && !_game.IsIn<ZorvelBossDefeatState>();
        return new Attempt(level, number, isWon, _game.World.Clock.Time - start, stage, _game.Get<InLevelCoinsService>().CoinsInCurrentAttempt, bought, tower)
        {
            IsBoss = isBoss, HasJumped = hasJumped, Boosters = boosters, Sight = sight, Belongings = belongings, MinutesPlayed = MinutesPlayed,
        };
    }

    private bool TryJump()
    {
        if (!_kind.Habits.HasFlag(Habits.Checkpoints))
            return false;
        _game.Play(Clock.FrameLength);
        if (_game.Find<CheckpointPanel>() is not { IsShown: true } offer || _whim.Next(2) == 0)
            return false;
        offer.DefaultButton.Click();
        return true;
    }

    /// <summary>Through the screens after a battle. If his hour is over then, he goes on the next day.</summary>
    private void ComeHome()
    {
        for (var pause = 0f; !_game.IsAtHome; pause++)
        {
            if (pause > LongestPause)
                throw new TimeoutException($"No way leads home at level {Level}.");
            _game.Play(1);
            _popups.TapOne();
        }
        if (MinutesPlayed > _days * MinutesADay)
        {
            _game.World.Clock.Shift(TimeSpan.FromDays(1) - TimeSpan.FromMinutes(MinutesADay));
            _days++;
        }
        _game.Play(SecondsOfFlyingCoins);
        _popups.Close();
    }

    private static string Describe(IEnumerable<Block> blocks) => string.Join(' ', blocks.Select(static block => block.BlockData.weaponData is { } weapon
        ? $"{block.BlockData.blockLvl}{weapon.weaponType.ToString()[0]}{weapon.level}{weapon.stage}"
        : $"{block.BlockData.blockLvl}"));
}
