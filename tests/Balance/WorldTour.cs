using System.Diagnostics;
using Zorvel.Modes.Classic;
using Zorvel.Modes.Loading;
using Zorvel.Services.Levels;

namespace Zorvel.Balance;

/// <summary>Hurries through the levels in a window, with pictures painted and tunes rendered as for a player.</summary>
public sealed class WorldTour : IDisposable
{
    private const float Patience = 600;

    private readonly TrialGame _game;
    private readonly IDisposable _ear;
    private double _longestFrame;

    /// <param name="cache">Empty at a first start.</param>
    public WorldTour(string cache)
    {
        _game = new TrialGame(options => options with { Seed = 1, CacheFolder = cache });
        _game.OpenWindow();
        // Tunes are made only for somebody who listens.
        _ear = _game.World.Audio.Record(Path.Combine(cache, "heard.wav"));
    }

    public IEnumerable<Visit> Through(int levels)
    {
        for (var level = 1; level <= levels; level++)
        {
            var popups = new Popups(_game);
            Hurry(() => _game.IsIn<ZorvelAddressableLevelCheckState>() || HasArrived(), () => popups.TapOne());
            var curtain = Wait(HasArrived);
            var next = _game.Get<LevelSequenceService>().Current().GetClassicLevel(level).LevelConfig;
            _longestFrame = 0;
            var ready = Wait(() => _game.Get<ILevelLoadingService>().IsLoaded(next.Id) == LevelLoadStatus.Loaded);
            var tune = ready + Wait(() => _game.World.Audio[$"{next.ThemeMusic}"].IsLoaded && _game.World.Audio[$"{next.AmbientMusic}"].IsLoaded);
            var longestFrame = _longestFrame;
            StartBattle(popups);
            _game.Frame();
            yield return new Visit(level, curtain, ready, tune, longestFrame, Environment.WorkingSet);
            Win();
        }
    }

    public void Dispose()
    {
        _ear.Dispose();
        _game.Dispose();
    }

    private bool HasArrived() => _game.IsIn<ZorvelPreLevelState>() || _game.IsIn<ZorvelGameLoopState>();

    private void StartBattle(Popups popups) => Hurry(_game.IsIn<ZorvelGameLoopState>, () =>
    {
        if (!popups.TapOne() && _game.IsIn<ZorvelPreLevelState>())
            new HomeScreen(_game, popups).Start();
    });

    private void Win()
    {
        _game.WinLevel();
        Hurry(() => !HasArrived(), () => { });
    }

    private void Hurry(Func<bool> until, Action eachSecond) => _game.PlayUntil(until, Patience, () =>
    {
        if (_game.World.Clock.FrameCount % 60 == 0)
            eachSecond();
        if (_game.World.Workers.IsBusy)
            Thread.Sleep(2);
    });

    /// <returns>Real seconds.</returns>
    private double Wait(Func<bool> until)
    {
        var watch = Stopwatch.StartNew();
        while (!until())
        {
            Thread.Sleep(TimeSpan.FromSeconds(Clock.FrameLength));
            var start = watch.Elapsed;
            _game.World.Frame();
            _longestFrame = Math.Max(_longestFrame, (watch.Elapsed - start).TotalSeconds);
        }
        return watch.Elapsed.TotalSeconds;
    }

    /// <param name="Curtain">Seconds for which the curtain waited.</param>
    /// <param name="NextReady">Seconds from then until the next level could be played.</param>
    /// <param name="NextHeard">The same until its music was there.</param>
    /// <param name="LongestFrame">Seconds, meanwhile and without drawing.</param>
    /// <param name="Memory">Bytes of the whole program as the battle begins.</param>
    public sealed record Visit(int Level, double Curtain, double NextReady, double NextHeard, double LongestFrame, long Memory);
}
