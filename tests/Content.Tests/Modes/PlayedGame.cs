using Zorvel.Balance;
using Zorvel.Data;
using Zorvel.Desktop;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes.Classic;
using Zorvel.Playtest;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Tests.Modes;

/// <summary>The whole game without a window, played from its first start.</summary>
internal sealed class PlayedGame : WholeGame
{
    /// <summary>All games share what they have painted and rendered.</summary>
    public static readonly string Cache = Path.Combine(AppContext.BaseDirectory, "Cache");

    /// <param name="prepare">Changes the world before the game starts in it.</param>
    /// <param name="isHeard">Its sounds are made ready, which takes long the first time.</param>
    /// <param name="launch">Changes how the program is started; a folder that it names outlives the game.</param>
    /// <param name="popups">Those that may come by themselves; none unless they are named.</param>
    /// <param name="lessons">Those that the player has still before him, as <see cref="PastLessons"/> names them.</param>
    public PlayedGame(
        Action<World>? prepare = null, bool isHeard = false, Func<LaunchOptions, LaunchOptions>? launch = null, PopupStep[]? popups = null,
        string[]? lessons = null)
        : base(launch, options => options with { Scripted = true, Silent = !isHeard, Seed = 1, CacheFolder = Cache }, popups ?? [], lessons ?? [])
    {
        World.Events.Written += line => Events.Add($"{line.Thing} {line.Happened} {line.Value}".TrimEnd());
        World.Log.Written += line => Log.Add(line);
        prepare?.Invoke(World);
        Program.Start();
    }

    /// <summary>Everything that has happened.</summary>
    public List<string> Events { get; } = [];

    public List<LogLine> Log { get; } = [];

    public IEnumerable<string> Errors => Log.Where(static line => line.Channel == LogChannel.Error).Select(static line => line.Text);

    /// <summary>Errors and warnings.</summary>
    public IEnumerable<string> Complaints => Log.Where(static line => line.Channel != LogChannel.Info).Select(static line => line.Text);

    /// <summary>The worlds whose road or nests are loaded.</summary>
    public IEnumerable<string> LandsInMemory => World.Drawings.Loaded
        .Where(static name => name.EndsWith("/road") || name.Contains("/nest-")).Select(static name => name.Split('/')[1]).Distinct();

    /// <summary>The player's own.</summary>
    public PlayerHand Hand => field ??= new PlayerHand(World);

    public void Tap(string nameOrText) => Hand.Tap(nameOrText);

    /// <summary>One after the other, each when what the last one opened is there.</summary>
    public void TapThrough(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            Tap(button);
            Play(0.6f);
        }
    }

    /// <summary>Those of a kind that are awake.</summary>
    public List<T> All<T>() => [.. World.Scenes.AllComponents(includeInactive: false).OfType<T>()];

    /// <summary>The one of its kind that is there.</summary>
    public T Panel<T>() => All<T>().Single();

    /// <summary>Until something happens that has not happened yet.</summary>
    public void PlayUntil(string happening, float seconds = 10)
    {
        var known = Events.Count;
        for (var frames = (int)(seconds / Clock.FrameLength); Events.FindIndex(known, text => text.Contains(happening)) < 0; frames--)
        {
            Assert.True(frames > 0, $"{happening} did not happen. Last: {string.Join("; ", Events.TakeLast(5))}");
            World.Frame();
        }
    }

    /// <summary>Gives the tower of the home screen a block for each weapon, the first one lowest.</summary>
    public void Arm(params WeaponType[] weapons)
    {
        Play(3);
        foreach (var weapon in weapons)
        {
            Get<TowerBlocksService>().AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
            Get<WeaponService>().CreateNewWeapon(Level.Tower.Blocks.List[^1], weapon);
        }
    }

    public void StartBattle()
    {
        Play(3);
        Panel<ZorvelPreLevelPanel>().StartButton.Click();
    }

    /// <summary>From a battle to the home screen.</summary>
    public void LoseAttempt()
    {
        Level.Player.ForceKill();
        GoHome();
    }

    /// <summary>Plays from the end of a battle to the home screen, and takes or skips whatever comes between.</summary>
    public void GoHome(string state = nameof(ZorvelPreLevelState))
    {
        var known = Events.Count;
        for (var second = 0; !Events.Skip(known).Any(text => text.EndsWith($"enters {state}")); second++)
        {
            Assert.True(second < 60, $"The home screen does not come. Last: {string.Join("; ", Events.TakeLast(5))}");
            Play(1);
            World.Scenes.AllComponents(includeInactive: false).Select(WayOn).FirstOrDefault(button => button is { IsVisibleAndInteractable: true })?.Click();
        }
    }

    /// <summary>A pool grows only when more is needed at once than ever before, and on the home screen nothing of it is in use.</summary>
    public static bool IsPooled(Node node) => node.Parent is { } parent && (parent.Name.Contains("_Pool_From_") || IsPooled(parent));

    private static BaseButton? WayOn(Component component) => component switch
    {
        GameRewardsPanel rewards => rewards.ClaimButton,
        ConversionPanel conversion => conversion.ClaimButton,
        CoinsX2Panel coins => coins.SkipButton,
        _ => null,
    };
}
