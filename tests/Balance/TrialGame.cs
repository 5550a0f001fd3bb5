using Zorvel.Framework.States;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Services;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Balance;

/// <summary>The whole game for simulated players, without popups and lessons.</summary>
internal sealed class TrialGame : WholeGame
{
    /// <summary>It saves nothing, as a scripted game waits for the disk.</summary>
    public TrialGame(int seed = 1) : this(options => options with { Scripted = true, Silent = true, Seed = seed, DataFolder = "", CacheFolder = "" })
    {
    }

    public TrialGame(Func<WorldOptions, WorldOptions> adjust) : base(launch => launch with { Width = 540, Height = 960 }, adjust, [], [])
    {
        World.Log.Written += Complain;
        Program.Start();
    }

    public bool IsAtHome => IsIn<ZorvelPreLevelState>() || IsIn<ZorvelBossPreLevelState>();

    public T? Find<T>() where T : Component => World.Scenes.Find<T>(includeInactive: false);

    public bool IsIn<T>() where T : IExitableState => (Machine<ZorvelStateMachine>() ?? Machine<ZorvelBossStateMachine>())?.ActiveState is T;

    public bool IsOpen<TPage>() where TPage : PageDefinition => World.Scenes.Find<TPage>(includeInactive: true) is { Tab.IsLocked: false };

    /// <summary>How far its middle is from the right edge of the picture; below 0 outside.</summary>
    public float DepthOf(Healthable enemy) => Get<CameraFollowService>().MaxWorldXPos - enemy.DamageColliderComponent.Center.X;

    /// <summary>Wins the running battle as if it were that of the level before.</summary>
    public void SkipTo(int level)
    {
        var progress = Get<GeneralProgressService>();
        (progress.LevelIndex, progress.LevelShowNumber) = (level - 2, level - 1);
        WinLevel();
    }

    /// <summary>From now on every frame of <see cref="Frame"/> is drawn.</summary>
    public void OpenWindow() => Program.OpenWindow();

    public void Frame()
    {
        World.Frame(draw: Program.Window != null);
        Program.Window?.Swap();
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
}
