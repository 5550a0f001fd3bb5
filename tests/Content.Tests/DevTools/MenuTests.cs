/*
 * Works the developers' menu in a running game through scripted keys, taps and drags, and checks
 * both its effect on the game and what it leaves behind. Tests of whether a build has the menu at
 * all start a PlayedGame and set debug_enabled during the start; the others use a Tester, which
 * opens pages and works their controls by name. The outcome is read from the scenes, the stored
 * switches, the clock and the log of errors.
 */
using System.Numerics;
using Zorvel.Config.Overrides;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.DevTools;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Pauses;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.Vexo;
using Zorvel.Gameplay.Level;
using Zorvel.Modes.Boss;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;
using static Zorvel.DevTools.DebugPageType;

namespace Zorvel.Content.Tests.DevTools;

public sealed class MenuTests
{
    /// <summary>These end the program or the level, or cover the menu; they have tests of their own.</summary>
    private static readonly string[] Leaving =
        ["Cache", "Cloud progress", "Account", "Everything", "Pass level", "Kill hero", "Go to boss", "Configuration", "Publisher's kit", "Choice"];

    /// <summary>
    /// A production build has the menu only with the flag set, a prototype build even without it.
    /// </summary>
    [Theory]
    [InlineData(BuildEnvironment.Production, 0, false)]
    [InlineData(BuildEnvironment.Production, 1, true)]
    [InlineData(BuildEnvironment.Prototype, 0, true)]
    public void Players_have_no_menu_unless_their_settings_say_so(BuildEnvironment build, int flag, bool exists)
    {
        using var game = new PlayedGame(launch: usual => usual with { Build = build });
        game.World.Frame();
        game.World.Frame();
        // The flag is set two frames into the start, and the four seconds after it let the start
        // go on with that value.
        VexoKit.gameConfig.debug_enabled = flag;
        game.Play(4);

        game.Hand.Key('d');

        Assert.Equal(exists, game.World.Scenes.Find<DebugMenuController>(includeInactive: false) != null);
        // Looks at inactive parts as well: without the menu, no component of its namespace may be
        // in the scenes, not even a hidden one.
        Assert.Equal(exists, game.World.Scenes.AllComponents(includeInactive: true).Any(part => part.GetType().Namespace == "Zorvel.DevTools"));
    }

    [Fact]
    public void The_configuration_opens_in_a_build_that_did_not_start_with_it()
    {
        using var game = new PlayedGame(launch: static usual => usual with { Build = BuildEnvironment.Production });
        game.World.Frame();
        game.World.Frame();
        VexoKit.gameConfig.debug_enabled = 1;
        game.Play(4);
        game.Hand.Key('d');

        // The second round shows that the page can be opened again after START, and the check
        // below that this leaves a single component.
        for (var time = 1; time <= 2; time++)
        {
            game.Hand.Tap("Configuration");
            game.Play(1);
            game.Hand.Tap("START");
            game.Play(1);
        }

        Assert.Single(game.World.Scenes.FindAll<ConfigurationComponent>());
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData(GameMode.Classic)]
    [InlineData(GameMode.Boss)]
    public void Every_control_of_every_page_can_be_worked(GameMode mode)
    {
        using var tester = new Tester();
        if (mode == GameMode.Boss)
            tester.GoToBoss();

        foreach (var page in tester.Get<InGameDebugConfig>().Pages.Select(static page => page.PageType))
        {
            var controls = Tester.Below(tester.Open(page)).Where(static node => node is { Parent.Name: "Controls", IsActive: true }).ToList();
            // Guards the loop: if the filter matched nothing on a page, the test would pass
            // without having worked a control.
            Assert.NotEmpty(controls);
            foreach (var control in controls.Where(static control => !Leaving.Contains(control.Name)))
            {
                tester.Click(control);
                // A click may have opened a text field. It is filled in and left with Enter,
                // because the menu's keys rest while a field is being edited.
                if (tester.World.Input.EditedField != null)
                {
                    tester.Hand.Type("2");
                    tester.Hand.Key(Keys.Enter);
                }
                tester.Game.Play(page == DebugPageType.Level ? 3 : 0.2f);
            }
        }

        Assert.Empty(tester.Errors);
    }

    [Fact]
    public void The_button_opens_the_menu_and_a_saved_switch_is_found_as_it_was_left()
    {
        // The switch is stored before the game starts, so "on" proves that the menu reads it back.
        using var tester = new Tester(static world => world.Storage.Set(DebugConst.ADS_STATE_KEY, "true"));
        tester.Hand.Tap("DEV");
        Assert.Equal("on", tester.Read(Build, "Ads off"));

        // Build is the page DebugPageType.Build, named through the static using. Each switch is
        // flipped once: the ads from the stored "true" to "false", the analytics logs to "true"
        // and the console to "false", which also removes it from the scene.
        tester.Work(Build, "Ads off", "Switch");
        tester.Work(Build, "Analytics logs", "Switch");
        tester.Work(Build, "Log console", "Switch");
        tester.Hand.Tap("Close");

        string[] keys = [DebugConst.ADS_STATE_KEY, DebugConst.ANALYTICS_KEY, DebugConst.CONSOLE_KEY];
        Assert.Equal(["false", "true", "false"], keys.Select(key => tester.World.Storage.GetText(key)));
        Assert.Null(tester.World.Scenes.Find<LogConsole>());
        Assert.False(tester.Menu.IsActive);
    }

    [Fact]
    public void The_log_console_counts_and_shows_what_went_wrong()
    {
        using var tester = new Tester();
        tester.World.Log.Error("The <b>wheel</b> fell off");

        tester.Hand.Tap("Log");

        var console = tester.World.Scenes.Find<LogConsole>()!;
        Assert.EndsWith("/ 1", console.Counts.PlainText);
        // The tags must appear as written: a logged text is not to be taken for markup.
        Assert.Contains("The <b>wheel</b> fell off", Lines());
        tester.Hand.Tap("To chat");
        tester.World.Frame();
        Assert.Contains("The <b>wheel</b> fell off", File.ReadLines(tester.World.DataFolder.PathTo("game.log")));
        // Lines reads the labels anew at each call. The refusal was logged last and is found
        // first, so the newest line stands on top.
        Assert.StartsWith("Nothing is sent", Lines().First());

        IEnumerable<string> Lines() => console.LinesParent.GetAllInChildren<Label>().Select(static line => line.PlainText);
    }

    [Fact]
    public void A_long_press_lifts_a_row_over_the_game_where_it_moves_up_and_down_until_it_is_sent_back()
    {
        using var tester = new Tester();
        var row = Tester.Below(tester.Open(DebugPageType.Gameplay)).First(static node => node.Name == "Speed");
        var (home, place) = (row.Parent, OnScreen());
        // The handle is the centre of the row's first child and is fixed here, before the row is
        // lifted. The later drag starts from the same point, so lifting must leave the handle
        // within reach there.
        var handle = tester.World.Cameras.Main!.WorldToScreen(((RectNode)row.Children[0]).WorldBounds.Center);

        // A press of 0.9 seconds is too short and leaves the row with its parent; one of 2.5
        // seconds lifts it.
        Press(0.9f);
        Assert.Same(home, row.Parent);
        Press(2.5f);
        tester.Close();
        tester.Hand.Drag(handle, handle + new Vector2(40, -300));
        tester.Hand.Tap("×2");

        // The drag goes 40 pixels sideways and 300 down. The row may follow only the second part:
        // its X stays within a pixel, and its Y changes by 250 to 301.
        Assert.Equal(place.X, OnScreen().X, 1f);
        Assert.InRange(place.Y - OnScreen().Y, 250, 301);
        Assert.Equal(2, tester.World.Clock.Scale);
        tester.Click(Tester.Below(row).First(static node => node.Name == "Back"));
        Assert.Equal((home, 0), (row.Parent, row.SiblingIndex));

        Vector2 OnScreen() => tester.World.Cameras.Main!.WorldToScreen(row.Position);

        void Press(float seconds)
        {
            // Sets the pointer directly, because the button has to stay down while the game plays
            // on.
            var input = (ScriptedInput)tester.World.Input.Source;
            (input.Pointer, input.IsPressed) = (handle, true);
            tester.Game.Play(seconds);
            tester.Hand.Drop();
        }
    }

    /// <summary>
    /// With the speed at 2, holding t makes 8 seconds pass in one. A pause brings that to 0, and
    /// letting go of t during the pause must keep it there. Only PlayGame lets time run again, at 2
    /// as before.
    /// </summary>
    [Fact]
    public void Fast_forward_lifts_no_pause_and_gives_the_speed_in_force_back()
    {
        using var tester = new Tester();
        var (input, clock) = ((ScriptedInput)tester.World.Input.Source, tester.World.Clock);
        TimeScaleService.ChangeGameSped(2);

        input.PressKey('t');
        var held = SecondsInASecond();
        TimeScaleService.PauseGame();
        var paused = SecondsInASecond();
        input.ReleaseKey('t');
        var released = SecondsInASecond();
        TimeScaleService.PlayGame();

        Assert.Equal((8, 0, 0, 2), (held, paused, released, SecondsInASecond()));

        float SecondsInASecond()
        {
            // Play counts a second regardless of the game's speed, so the clock's advance is the
            // speed in force; rounding removes the remainder of whole frames.
            var start = clock.Time;
            tester.Game.Play(1);
            return MathF.Round(clock.Time - start);
        }
    }

    [Fact]
    public void Keys_rest_while_somebody_types_and_between_modes()
    {
        using var tester = new Tester();
        var coins = tester.Get<GeneralCoinsService>();
        var before = coins.Amount;
        // Leaves the number field open for editing, so the letters that follow belong to it. The c
        // must then add no coins and the d must not close the menu. After Enter the same c adds
        // 1,000,000.
        tester.Work(DebugPageType.Level, "Level", "Number");

        Press("cd");
        Assert.Equal((before, true), (coins.Amount, tester.Menu.IsActive));
        tester.Hand.Key(Keys.Enter);
        Press("ce");
        Assert.Equal((before + 1_000_000, 1000), (coins.Amount, tester.Get<ResourceSpawnService>().ResourceCount.Value));

        // Loading the boss scene is made to take three seconds, so the keys are pressed between
        // the two modes. They must cause no error there, and the boss mode must still be reached.
        tester.World.Assets.Remote = new RemoteAssets { Seconds = 3, IsRemote = static address => address == SceneNames.BossScene };
        tester.Get<IModeSwitch>().EnterMode(GameMode.Boss);
        Press("cekqfr");
        tester.Game.PlayUntil($"enters {nameof(ZorvelBossPreLevelState)}");
        Assert.Empty(tester.Errors);

        void Press(string keys) => keys.ToList().ForEach(key => tester.Hand.Key(key));
    }

    [Fact]
    public void The_green_screen_hides_the_scenery_and_gives_it_back()
    {
        using var tester = new Tester();
        var camera = tester.World.Cameras.Main!;
        var usual = camera.Background;

        tester.Work(DebugPageType.Gameplay, "Green screen", "Switch");
        // Only active parts are searched, so null means that the scenery is not shown; the second
        // switch must bring it back together with the usual background.
        Assert.Equal((new Color(0, 1, 0), null), (camera.Background, tester.World.Scenes.Find<LevelVariant>(includeInactive: false)));

        tester.Work(DebugPageType.Gameplay, "Green screen", "Switch");
        Assert.Equal(usual, camera.Background);
        Assert.NotNull(tester.World.Scenes.Find<LevelVariant>(includeInactive: false));
    }
}
