using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Gameplay.Level;
using Zorvel.Modes.Classic;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Content.Tests.Lessons;

/// <summary>A player with lessons before him, who reads all and taps where he is told.</summary>
internal sealed class Pupil : IDisposable
{
    private const float ReadingTime = 2.2f;

    private static readonly string[] Lead = ["Fingertip", "Go on"];
    private static readonly string[] WaysOn = ["Anywhere", "Claim", "Close portal", "Close"];

    /// <param name="folder">Of a save that outlives the game.</param>
    public Pupil(string[] lessons, string? folder = null)
    {
        Game = new PlayedGame(launch: usual => usual with { DataFolder = folder ?? usual.DataFolder, Build = BuildEnvironment.Development }, lessons: lessons);
    }

    public PlayedGame Game { get; }

    public PlayerHand Hand => Game.Hand;

    public TutorialService Tutorials => Game.Get<TutorialService>();

    public GeneralCoinsService Coins => Game.Get<GeneralCoinsService>();

    public BuiltLevel Level => Game.Level;

    /// <summary>What the narrator has said and the hand has pointed at, in their order.</summary>
    public string Heard => string.Join(", ", Game.Events.Select(Taught).OfType<string>());

    public bool IsTaught => Game.World.Scenes.AllComponents(includeInactive: false).Any(component => component is TutorialUIPanel { IsShown: true } or NarrativeTutorialPanel { IsShown: true });

    /// <summary>Until the home screen is his.</summary>
    public void LoseFirstAttempt(long coins)
    {
        Game.PlayUntil("enters ZorvelGameLoopState");
        Lose(coins);
    }

    public void Lose(long coins)
    {
        FixPrices();
        Game.LoseAttempt();
        Coins.Add(coins - Coins.Amount);
        Game.Play(2.5f);
    }

    /// <summary>One tap: where the hand points, or else on the narrator.</summary>
    public void Follow()
    {
        Game.Play(ReadingTime);
        Assert.True(TapAnyOf(Lead), $"No lesson waits after: {Heard}");
    }

    /// <summary>Takes what comes between, and plays on until what the lesson has saved is on the disk.</summary>
    public void AwaitLesson()
    {
        for (var seconds = 0; !IsTaught; seconds++)
        {
            Assert.True(seconds < 20, $"No lesson comes after: {Heard}");
            Game.Play(1);
            TapAnyOf(WaysOn);
        }
        Game.Play(1);
    }

    /// <summary>Until neither a lesson nor a popup wants anything of him.</summary>
    public void FollowAll()
    {
        var taps = 0;
        do
        {
            Assert.True(taps++ < 40, $"The lessons don't end: {Heard}");
            Game.Play(ReadingTime);
        }
        while (TapAnyOf([.. Lead, .. WaysOn]));
    }

    /// <summary>Nothing of a lesson is left, and the next battle begins and runs.</summary>
    public void AssertFree()
    {
        Game.Play(1);
        Assert.False(IsTaught, Heard);
        Assert.Empty(Game.World.Scenes.AllComponents(includeInactive: true).OfType<TutorialLabel>());
        Hand.Tap("Tab Battle");
        Game.Play(0.5f);
        Hand.Tap("Start");
        Game.Play(1);
        Assert.IsType<ZorvelGameLoopState>(Game.Get<ZorvelStateMachine>().ActiveState);
        Assert.Equal(1, Game.World.Clock.Scale);
        Assert.Empty(Game.Errors);
    }

    public void Dispose() => Game.Dispose();

    /// <summary>The first block, faster energy and the first saw cost 18 together, whatever the tables say.</summary>
    private void FixPrices()
    {
        var config = Game.Get<IConfigService>();
        config.PriceBlocksConfig.Data[0].Price = 6;
        config.EnergyConfig.Levels[0].Cost = 4;
        config.WeaponParamConfig.Data.Find(weapon => weapon.WeaponType == WeaponType.Saw)!.PriceData.Price = 8;
    }

    private bool TapAnyOf(string[] names)
    {
        if (names.FirstOrDefault(Hand.CanTap) is not { } button)
            return false;
        Hand.Tap(button);
        Game.Play(0.1f);
        return true;
    }

    private static string? Taught(string line) =>
        line.StartsWith("Narrator says ") ? line["Narrator says ".Length..] : line.StartsWith("Hand points at ") ? $"[{line["Hand points at ".Length..]}]" : null;
}
