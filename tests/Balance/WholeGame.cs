using Zorvel.Desktop;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Playtest;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Balance;

/// <summary>The whole game without a window, from its first start, in a folder of its own.</summary>
public abstract class WholeGame : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zorvel-").FullName;

    /// <param name="launch">Changes how the program is started; a folder that it names outlives the game.</param>
    /// <param name="adjust">Changes how the game runs.</param>
    /// <param name="popups">Those that may come by themselves.</param>
    /// <param name="lessons">Those that the player has still before him, as <see cref="PastLessons"/> names them.</param>
    protected WholeGame(
        Func<LaunchOptions, LaunchOptions>? launch, Func<WorldOptions, WorldOptions> adjust, IEnumerable<PopupStep> popups, IReadOnlyList<string> lessons)
    {
        var usual = new LaunchOptions { DataFolder = _folder };
        Program = new ZorvelProgram(launch?.Invoke(usual) ?? usual, adjust);
        new MutedPopups(World).MuteAllBut(popups);
        PastLessons.Give(World, lessons);
    }

    public World World => Program.World;

    public BuiltLevel Level => Get<IZorvelRuntimeService>().Level;

    public BaseEnemiesController Enemies => Get<IZorvelRuntimeService>().CurrentEnemiesController;

    public ModePanels Panels => Get<ModePanels>();

    protected ZorvelProgram Program { get; }

    /// <summary>What is begun with it goes on in the game's frames, even if none has been played yet.</summary>
    public T Get<T>() where T : class
    {
        World.Enter();
        return (T)Program.FindService(typeof(T))!;
    }

    public void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / Clock.FrameLength); frames > 0; frames--)
            World.Frame();
    }

    /// <summary>Brings the last nest of the running battle and fells it.</summary>
    public void WinLevel()
    {
        var progress = Get<LevelProgressService>();
        progress.CurrentStageIndex = progress.LastStageIndex;
        progress.ForceInvokePassesDistance();
        Level.EnemyTowers[^1].ForceKill();
    }

    public void Dispose()
    {
        Program.Dispose();
        Directory.Delete(_folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}
