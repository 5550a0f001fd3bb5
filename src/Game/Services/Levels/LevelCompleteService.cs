using Zorvel.Progress;

namespace Zorvel.Services.Levels;

/// <summary>Tells that a classic level was won: after its screens, or at the next start if the player has left during them.</summary>
public sealed class LevelCompleteService(World world, IBattleProgress battleProgress)
{
    public event Action? OnLevelCompleted;

    private bool IsWinUntold
    {
        get => battleProgress.Model.GeneralProgressData.isWinUntold;
        set
        {
            battleProgress.Model.GeneralProgressData.isWinUntold = value;
            battleProgress.SaveData(true);
        }
    }

    /// <summary>In the frame in which the level counters move on.</summary>
    public void RememberWin() => IsWinUntold = true;

    public void TellUntoldWin()
    {
        if (IsWinUntold)
            OnLevelCompletedInvoke();
    }

    /// <summary>Whatever goes wrong in a listener reaches the log, never the player on his way to the next level.</summary>
    public void OnLevelCompletedInvoke()
    {
        IsWinUntold = false;
        foreach (var listener in Delegate.EnumerateInvocationList(OnLevelCompleted))
            world.Log.Guard(listener, static listener => listener());
    }
}
