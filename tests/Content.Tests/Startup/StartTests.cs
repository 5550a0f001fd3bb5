/*
 * Starts the whole program under unusual conditions, such as damaged settings, no network, an
 * older save or another language, and checks that it gets through or tells the player why not.
 * Tests call Start, which builds the program, lets the test prepare its world, starts it and plays
 * 120 frames. Afterwards they look at the nodes and services of World, or at _events, where what
 * happened is kept as lines of text in order. World can be used only after Start has built the
 * program.
 */
using Newtonsoft.Json.Linq;
using Zorvel.Application;
using Zorvel.Config.Overrides;
using Zorvel.Content.Templates;
using Zorvel.Data;
using Zorvel.Desktop;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Startup;
using Zorvel.Playtest;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Tests.Startup;

public sealed class StartTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("start-").FullName;
    /// <summary>
    /// Holds lines such as "ZorvelStateMachine enters ZorvelBootstrapState", in the order in which
    /// they were written. Some tests compare positions in it, so the order matters.
    /// </summary>
    private readonly List<string> _events = [];
    private ZorvelProgram? _program;

    /// <summary>
    /// Throws while _program is null, that is before Start.
    /// </summary>
    private World World => _program!.World;

    public void Dispose()
    {
        // The program goes first, as it works on the folder that is deleted next. It is null if a
        // test failed before building it.
        _program?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>
    /// The four kinds of trouble are made by Settings. The game must reach its bootstrap state with
    /// each, but only an additional, unknown section passes without a card.
    /// </summary>
    [Theory]
    [InlineData("damaged")]
    [InlineData("missing")]
    [InlineData("extra")]
    [InlineData("unreadable")]
    public void The_game_starts_whatever_happened_to_its_settings(string trouble)
    {
        File.WriteAllText(Path.Combine(_folder, "game_settings.json"), Settings(trouble));

        Start();

        Assert.Contains("ZorvelStateMachine enters ZorvelBootstrapState", _events);
        Assert.Equal(trouble != "extra", World.Scenes.AllNodes(includeInactive: false).Any(node => node.Name == "InfoCard"));
    }

    [Fact]
    public void The_game_starts_without_a_connection()
    {
        // The network is turned off between building and starting, so the start never sees a
        // connection.
        Start(world => world.Network.IsOn = false);

        Assert.Contains("Analytics application_loaded", _events);
        Assert.Null(LoadingScreenComponent.Instance);
    }

    [Fact]
    public void The_loading_screen_keeps_its_pictures_as_long_as_it_is_seen()
    {
        Start();

        // IndexOf gives -1 for a missing event. A missing "hidden" then lies below 0 and a missing
        // "unloaded" makes the upper end -1, so the test fails in both cases and not only when the
        // order is wrong.
        Assert.InRange(_events.IndexOf("LoadingScreen hidden"), 0, _events.IndexOf("Loading scene unloaded"));
    }

    [Fact]
    public void An_older_save_goes_on_where_it_stood()
    {
        // Only the old key is stored. The level shown counts from 1 and the global index from 0,
        // so 12 must become 12 and 11.
        Start(world => world.Storage.Set("ClassicLevelShowNumKey", 12));

        var progress = World.Container.Resolve<GeneralProgressService>();
        Assert.Equal((12, 11), (progress.LevelShowNumber, progress.LevelGlobalIndex));
        Assert.Contains("ZorvelStateMachine enters ZorvelBootstrapState", _events);
    }

    [Fact]
    public void A_player_reads_what_keeps_the_game_from_starting()
    {
        Start(world =>
        {
            // Only the address Game has to be fetched, so the loading screen itself still appears
            // without a network and can show the failure.
            world.Assets.Remote = new RemoteAssets { Seconds = 0, IsRemote = address => address == "Game" };
            world.Network.IsOn = false;
        });

        var progress = ProgressComponent.Instance!;
        Assert.Equal("The game could not start", progress.TitleText.Text);
        Assert.Equal("Game could not be fetched: there is no network connection.", progress.FailureText.Text);
        // The reason takes the place of the progress bar: one node must be active and the other
        // not.
        Assert.True(progress.FailureText.Node.IsActive);
        Assert.False(progress.ProgressFill.Node.IsActive);
    }

    [Fact]
    public void The_loading_screen_speaks_the_players_language()
    {
        // Fetching takes 60 seconds, so the loading screen is still at work when its texts are
        // read, first after the 120 frames of Start and then after 1,800 more.
        Start(world => world.Assets.Remote = new RemoteAssets { Seconds = 60, IsRemote = address => address == "Game" },
            new LaunchOptions { DataFolder = _folder, Language = "de" });
        var progress = ProgressComponent.Instance!;
        Assert.Equal(("Spielwelt wird geladen...", false), (progress.TitleText.Text, progress.SubTitle.Node.IsActive));

        Play(30 * 60);

        Assert.Equal(("Das dauert länger als sonst...", true), (progress.SubTitle.Text, progress.SubTitle.Node.IsActive));
    }

    [Fact]
    public void A_player_reads_what_keeps_the_level_from_being_built()
    {
        // The unknown weapon 77 is added at the moment the state is entered. In a save it would be
        // dropped during loading and never reach the building of the level.
        Start(world => world.Events.Written += line =>
        {
            if (line.Value == "ZorvelLoadLevelState")
                world.Container.Resolve<IBlocksProgress>().Model.BlocksClassic.list.Add(new BlockData { weaponData = new() { weaponType = (WeaponType)77 } });
        });

        var progress = ProgressComponent.Instance!;
        // An alpha of 1 shows that the screen is fully visible again or still, so the title can
        // really be read.
        Assert.Equal(("The game could not start", 1), (progress.TitleText.Text, progress.CanvasGroup.Alpha));
    }

    [Fact]
    public void A_developer_overrides_the_configuration_before_the_game_starts()
    {
        // With Configure in a development build the game waits at the list of overrides. The
        // missing WarmupState proves that it has not gone on by itself.
        Start(launch: new LaunchOptions { DataFolder = _folder, Build = BuildEnvironment.Development, Configure = true });
        Assert.DoesNotContain("GameStateMachine enters WarmupState", _events);

        var hand = new PlayerHand(World);
        // The first value is entered as a player would, by tapping a field that shows -1 and
        // typing. The later ones are set directly on the row.
        hand.Tap("-1");
        hand.Type("2");
        Row("level_sequence").InputField.Text = "12a";
        // "12a" is no whole number, so the 2 typed before stays stored. The 7 on the next line is
        // one and replaces it.
        Assert.Equal(2, World.Storage.GetInt(PrefsKey.LEVEL_SEQUENCE));
        Row("level_sequence").InputField.Text = "7";
        Row("reward_sequence").InputField.Text = "3";
        Row("fuel_enabled").DropDown.Value = 2;
        Assert.Equal((7, "True"), (World.Storage.GetInt(PrefsKey.LEVEL_SEQUENCE), World.Storage.GetText(PrefsKey.FUEL_ENABLED)));
        // A row with an override must look different from one without.
        Assert.NotEqual(Row("fuel_enabled").DropDownImage.Color, Row("letter_enabled").DropDownImage.Color);

        hand.Tap("RESET");
        // One frame passes before the rows are read again. They must then show the values that
        // stand for no override: -1 for numbers and None for choices.
        Play(1);
        Assert.Equal(("-1", "None"), (Row("reward_sequence").InputField.Text, World.Storage.GetText(PrefsKey.FUEL_ENABLED)));

        hand.Tap("START");
        Play(60);
        Assert.Contains("GameStateMachine enters LoadZorvelState", _events);

        // Searches the scenes anew at each call, hidden rows included, and throws unless exactly
        // one row has the name.
        ConfigurationView Row(string name) =>
            World.Scenes.AllComponents(includeInactive: true).OfType<ConfigurationView>().Single(row => row.Text.Text == name);
    }

    [Fact]
    public void Services_of_the_running_mode_are_found_from_outside()
    {
        Start();
        var modes = World.Container.Resolve<IGameModesService>();
        // The same object must come from the Game scene's own container and from the service that
        // is asked from outside.
        Assert.Same(World.Scenes.Find("Game")!.Container!.Resolve<GeneralCoinsService>(), modes.Find<GeneralCoinsService>());

        // Without a state machine no mode is running. Find then answers null, while Need throws.
        modes.ZorvelStateMachine = null;

        Assert.Null(modes.Find<GeneralCoinsService>());
        Assert.Throws<InvalidOperationException>(modes.Need<GeneralCoinsService>);
    }

    [Fact]
    public void No_service_lacks_anything()
    {
        Start();

        // Creating all services of both containers, the program's and the Game scene's, makes a
        // missing dependency throw here and not only when a player first needs it.
        World.Container.CreateAll();
        World.Scenes.Find("Game")!.Container!.CreateAll();
    }

    [Fact]
    public void Changing_the_mode_again_and_again_leaves_nothing_behind()
    {
        Start();
        var machine = World.Container.Resolve<GameStateMachine>();
        // Two rounds come before the first count, so that what is made once on the first visit and
        // then kept does not look like a leak.
        ChangeModes(2);
        var before = Count();

        ChangeModes(20);

        // Each round ends in the Zorvel mode, so both counts are taken in the same place and can
        // be compared directly.
        Assert.Equal(before, Count());

        void ChangeModes(int times)
        {
            for (var i = 0; i < times; i++)
            {
                machine.EnterState<LoadBossModeState>();
                Play(30);
                // The panel of the mode that was left must be gone after 30 frames, before the way
                // back would bring a new one.
                Assert.Null(World.Scenes.Find<ZorvelPreLevelPanel>());
                machine.EnterState<LoadZorvelState>();
                Play(30);
            }
        }
    }

    /// <summary>
    /// Hidden nodes count too, as leftovers are easily inactive. The names of the scenes are joined
    /// to one text because tuples compare lists by reference.
    /// </summary>
    private (int Nodes, int Assets, string Scenes) Count() =>
        (World.Scenes.AllNodes(includeInactive: true).Count(), World.Assets.Count, string.Join(", ", World.Scenes.All));

    /// <summary>
    /// Begins with the settings built into the assembly, so that only the chosen trouble differs.
    /// Sections are JSON written as text, which lets "damaged" break one section while the file
    /// around it stays readable. "unreadable" replaces the file altogether.
    /// </summary>
    private static string Settings(string trouble)
    {
        using var stream = typeof(Panels).Assembly.GetManifestResourceStream("game_settings.json")!;
        var settings = JObject.Parse(new StreamReader(stream).ReadToEnd());
        switch (trouble)
        {
            case "damaged": settings["profile_config"] = "{ \"HardCurrencyCount\": "; break;
            case "missing": settings.Remove("profile_config"); break;
            case "extra": settings["future_config"] = "{}"; break;
            case "unreadable": return "no JSON at all";
        }
        return settings.ToString();
    }

    /// <summary>
    /// The order matters. The listener is added before the start, so that the first events are
    /// kept, and prepare runs after PastLessons.Give, so that it has the last word. A launch given
    /// by a test must name _folder itself, as the default is then not used. The fixed seed keeps
    /// runs alike.
    /// </summary>
    private void Start(Action<World>? prepare = null, LaunchOptions? launch = null)
    {
        _program = new ZorvelProgram(launch ?? new LaunchOptions { DataFolder = _folder }, options => options with { Scripted = true, Silent = true, Seed = 1 });
        World.Events.Written += line => _events.Add($"{line.Thing} {line.Happened} {line.Value}".TrimEnd());
        PastLessons.Give(World);
        prepare?.Invoke(World);
        _program.Start();
        Play(120);
    }

    private void Play(int frames)
    {
        while (frames-- > 0)
            World.Frame();
    }
}
