using Zorvel.Content.Tests.Modes;
using Zorvel.Gameplay.Level;
using Zorvel.Meta.Checkpoint;
using Zorvel.Services;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Tests.Fuel;

/// <summary>The ways of a player to a checkpoint.</summary>
internal static class CheckpointGame
{
    /// <summary>From a running battle to that level's home screen.</summary>
    public static void Reach(this PlayedGame game, int level)
    {
        var progress = game.Get<GeneralProgressService>();
        (progress.LevelIndex, progress.LevelShowNumber) = (level - 2, level - 1);
        game.WinLevel();
        game.ComeHome();
    }

    /// <summary>Ends the running battle and begins the next, whose offer stands then if one is made.</summary>
    public static void TryAgain(this PlayedGame game)
    {
        game.Get<EndAttemptService>().EndAttempt();
        game.ComeHome();
        game.StartBattle();
        game.Play(0.6f);
    }

    public static void LoseInStage(this PlayedGame game, int stage)
    {
        game.Get<LevelProgressService>().CurrentStageIndex = stage - 1;
        game.TryAgain();
    }

    public static CheckpointPanel Offer(this PlayedGame game) => game.Panel<CheckpointPanel>();

    private static void ComeHome(this PlayedGame game)
    {
        game.GoHome();
        game.Play(7);
        if (game.Panel<GameRewardsPanel>() is { IsShown: true } chest)
        {
            chest.ClaimButton.Click();
            game.Play(4);
        }
    }
}
