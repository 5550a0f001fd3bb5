using System.Diagnostics;
using Zorvel.Content.Templates;
using Zorvel.Desktop;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Roadmap;
using Zorvel.Modes.Classic;
using Zorvel.Playtest;
using Zorvel.Ui.Mail;
using Zorvel.Ui.PreLevel;

/// <summary>Lets <see cref="Engine.Benchmarks.PlayerVisit"/> take the place of the program's own start; the runtime finds it by this name.</summary>
internal static class StartupHook
{
    public static void Initialize() => Engine.Benchmarks.PlayerVisit.Play();
}

namespace Engine.Benchmarks
{
    /// <summary>Runs inside the program that ./play builds: looks at every page and popup of the home screen, then fights.</summary>
    internal static class PlayerVisit
    {
        private const int FramesToOpen = 45;
        private const float SecondsOfBattle = 20;

        public static void Play()
        {
            using (var program = new ZorvelProgram(new LaunchOptions()))
            {
                new MutedPopups(program.World).MuteAllBut();
                PastLessons.Give(program.World);
                VisitAndLeave(program).Forget();
                program.Play();
            }
            Environment.Exit(0);
        }

        private static async Task VisitAndLeave(ZorvelProgram program)
        {
            try
            {
                await Visit(program);
            }
            finally
            {
                program.World.AskToQuit();
            }
        }

        private static async Task Visit(ZorvelProgram program)
        {
            var world = program.World;
            var isHome = false;
            world.Events.Written += line => isHome |= line is { Thing: "LoadingScreen", Happened: "hidden" };
            await world.Waits.Until(() => isHome);
            await world.Waits.FrameEnd();
            Console.WriteLine($"  home screen: {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:F2} s after the start, "
                + $"{Environment.CpuUsage.TotalTime.TotalSeconds:F1} s of all processors (aim: under 2)");

            await world.Waits.Seconds(3);
            var home = (ZorvelPreLevelPanel)await Panel(program, PanelName.Toolbar);
            await PutLettersAway(program);
            var openings = new List<(string Name, double Milliseconds)>();
            foreach (var page in home.PagesView.Pages.Reverse())
                openings.Add(($"{page.Id}", await LongestFrame(world, () => home.PagesView.GoPage(page.Id, isForceShowed: true))));
            foreach (var popup in Panels.All().GamePanelsAssetReferences.Where(static panel => panel.Layer is PanelLayer.Popup or PanelLayer.OverPopup))
            {
                BaseWindow? window = null;
                openings.Add(($"{popup.PanelName}", await LongestFrame(world, () => Open().Forget())));
                // The map ends when its player leaves it.
                if (window is RoadmapPageWindow map)
                    map.HideButton.Click();
                else
                    window?.Hide();
                await world.Waits.Frames(FramesToOpen);

                async Task Open() => (window = await Panel(program, popup.PanelName)).Show();
            }
            Console.WriteLine("  longest frame when it first opens, by the time of the game's thread (aim: under 50 ms): "
                + string.Join(", ", openings.OrderByDescending(static opening => opening.Milliseconds).Select(static opening => $"{opening.Name} {opening.Milliseconds:F0}")));

            for (var patience = world.Clock.RealTime + 30; !IsFighting(); await world.Waits.Seconds(1))
            {
                if (world.Clock.RealTime > patience)
                    throw new TimeoutException("The battle does not start.");
                home.StartButton.Click();
            }
            var end = world.Clock.RealTime + SecondsOfBattle;
            Console.WriteLine($"  longest frame in a battle: {await LongestFrame(world, () => world.Clock.RealTime > end):F0} ms (aim: under 50)");
            Console.WriteLine($"  memory in a battle: {Environment.WorkingSet >> 20} MB (aim: under 350)");

            bool IsFighting() => program.FindService(typeof(ZorvelStateMachine)) is ZorvelStateMachine { ActiveState: ZorvelGameLoopState };
        }

        /// <summary>An old save is greeted with letters, and the start button waits for the player to have seen them.</summary>
        private static async Task PutLettersAway(ZorvelProgram program)
        {
            var letter = ((MailPanel)await Panel(program, PanelName.MailPanel)).LetterPopup;
            while (letter.IsShown)
            {
                letter.CloseButtons[0].Click();
                await program.World.Waits.Seconds(1);
            }
        }

        private static Task<BaseWindow> Panel(ZorvelProgram program, PanelName name) =>
            ((IPanelService)program.FindService(typeof(IPanelService))!).GetPanel<BaseWindow>(name, program.World.Scenes.Active.Container);

        /// <summary>In milliseconds. What other programs do on the machine hardly changes it.</summary>
        private static Task<double> LongestFrame(World world, Action act)
        {
            act();
            var end = world.Clock.FrameCount + FramesToOpen;
            return LongestFrame(world, () => world.Clock.FrameCount >= end);
        }

        private static async Task<double> LongestFrame(World world, Func<bool> isOver)
        {
            var longest = TimeSpan.Zero;
            while (!isOver())
            {
                var before = ThreadClock.Now();
                await world.Waits.NextFrame();
                longest = Max(longest, ThreadClock.Now() - before);
            }
            return longest.TotalMilliseconds;
        }

        private static TimeSpan Max(TimeSpan one, TimeSpan other) => one > other ? one : other;
    }
}
