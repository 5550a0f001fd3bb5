using Zorvel.Desktop;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Playtest;
using Zorvel.Services;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Balance;

/// <summary>The whole game without a window, from its first start.</summary>
internal sealed class PlayedGame : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("balance-").FullName;
    private readonly ZorvelProgram _program;

    /// <summary>It saves nothing, as a scripted game waits for the disk.</summary>
    public PlayedGame(int seed = 1) : this(options => options with { Scripted = true, Silent = true, Seed = seed, DataFolder = "", CacheFolder = "" })
    {
    }

    public PlayedGame(Func<WorldOptions, WorldOptions> adjust)
    {
        _program = new ZorvelProgram(new LaunchOptions { DataFolder = _folder, Width = 540, Height = 960 }, adjust);
        World.Log.Written += Complain;
        new MutedPopups(World).MuteAllBut();
        PastLessons.Give(World);
        _program.Start();
    }

    public World World => _program.World;

    public BuiltLevel Level => Get<IZorvelRuntimeService>().Level;

    public BaseEnemiesController Enemies => Get<IZorvelRuntimeService>().CurrentEnemiesController;

    public ModePanels Panels => Get<ModePanels>();

    public bool IsAtHome => IsIn<ZorvelPreLevelState>() || IsIn<ZorvelBossPreLevelState>();

    public T Get<T>() where T : class => (T)_program.FindService(typeof(T))!;

    public T? Find<T>() where T : Component => World.Scenes.Find<T>(includeInactive: false);

    public bool IsIn<T>() where T : IExitableState => (Machine<ZorvelStateMachine>() ?? Machine<ZorvelBossStateMachine>())?.ActiveState is T;

    public bool IsOpen<TPage>() where TPage : PageDefinition => World.Scenes.Find<TPage>(includeInactive: true) is { Tab.IsLocked: false };

    /// <summary>How far its middle is from the right edge of the picture; below 0 outside.</summary>
    public float DepthOf(Healthable enemy) => Get<CameraFollowService>().MaxWorldXPos - enemy.DamageColliderComponent.Center.X;

    /// <summary>Brings the last nest of the running battle and fells it.</summary>
    public void WinAtOnce()
    {
        var progress = Get<LevelProgressService>();
        progress.CurrentStageIndex = progress.LastStageIndex;
        progress.ForceInvokePassesDistance();
        Level.EnemyTowers[^1].ForceKill();
    }

    /// <summary>Wins the running battle as if it were that of the level before.</summary>
    public void SkipTo(int level)
    {
        var progress = Get<GeneralProgressService>();
        (progress.LevelIndex, progress.LevelShowNumber) = (level - 2, level - 1);
        WinAtOnce();
    }

    /// <summary>From now on every frame of <see cref="Frame"/> is drawn.</summary>
    public void OpenWindow() => _program.OpenWindow();

    public void Frame()
    {
        World.Frame(draw: _program.Window != null);
        _program.Window?.Swap();
    }

    public void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / Clock.FrameLength); frames > 0; frames--)
            World.Frame();
    }

    /// <param name="patience">Seconds after which something must be wrong.</param>
    public void PlayUntil(Func<bool> happened, float patience, Action? eachFrame = null)
    {
        for (var frames = (int)(patience / Clock.FrameLength); !happened(); frames--)
        {
            if (frames <= 0)
                throw new TimeoutException($"Nothing happens any more at {World.Clock.Time:F0} s.");
            eachFrame?.Invoke();
            World.Frame();
        }
    }

    private ModeStateMachine? Machine<T>() where T : ModeStateMachine => World.Scenes.Active.Container?.TryResolve(typeof(T)) as T;

    private static void Complain(LogLine line)
    {
        if (line.Channel == LogChannel.Error)
            Console.Error.WriteLine(line.Text);
    }

    public void Dispose()
    {
        _program.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
