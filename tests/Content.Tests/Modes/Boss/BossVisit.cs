using Zorvel.Gameplay.Enemies;
using Zorvel.Meta.Events;
using Zorvel.Ui.Settings;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Content.Tests.Modes;

/// <summary>The ways of a player into the boss mode and out of it, by the buttons that he can press.</summary>
internal static class BossVisit
{
    /// <summary>On the home screen of the second level.</summary>
    public static PlayedGame Start(Action<World>? prepare = null)
    {
        var game = new PlayedGame(prepare);
        game.PlayUntil("enters ZorvelGameLoopState");
        game.WinLevel();
        game.GoHome();
        game.Play(4);
        return game;
    }

    public static ToolbarItemBehaviour EventsTab(this PlayedGame game) => game.Panel<EventPageDefinition>().Tab;

    public static BossModeView OpenEvents(this PlayedGame game)
    {
        game.Tap("Tab Events");
        game.Play(0.5f);
        return game.Panel<BossModeView>();
    }

    public static void EnterBossMode(this PlayedGame game)
    {
        game.OpenEvents();
        game.Tap("Fight");
        game.PlayUntil("enters ZorvelBossPreLevelState");
        game.Play(1);
    }

    /// <summary>He is on his way then.</summary>
    public static BaseBoss CallBoss(this PlayedGame game)
    {
        game.Tap("Start");
        return game.Get<BossModeController>().Boss!;
    }

    public static BaseBoss MeetBoss(this PlayedGame game)
    {
        var boss = game.CallBoss();
        game.PlayUntil("is ready", 15);
        return boss;
    }

    public static void GiveUp(this PlayedGame game, string nextHome)
    {
        game.Play(0.5f);
        game.Tap("pause");
        game.Play(0.5f);
        game.Tap(game.Panel<PausePanel>().LeaveButton.Node.Name);
        game.GoHome(nextHome);
        game.Play(3);
    }

    public static void LeaveBossMode(this PlayedGame game)
    {
        game.Tap("Back");
        game.PlayUntil("enters ZorvelPreLevelState");
    }
}
