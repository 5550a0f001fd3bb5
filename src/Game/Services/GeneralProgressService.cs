using Zorvel.Config;
using Zorvel.Progress;

namespace Zorvel.Services;

public sealed class GeneralProgressService(LevelSequenceService levelSequence, IBattleProgress battleProgress)
    : IGeneralProgressService, IInitializable
{
    private int _levelsCount = -1;

    public event Action<int>? OnLevelUpdate;

    /// <summary>Starts anew after the last level. Setting it does not save it.</summary>
    public int LevelIndex
    {
        get => _levelsCount switch
        {
            < 0 => 0,
            0 => Math.Max(0, battleProgress.Model.LevelIndex),
            _ => Math.Max(0, battleProgress.Model.LevelIndex % _levelsCount),
        };
        set
        {
            battleProgress.Model.LevelIndex = Math.Max(value, 0);
            OnLevelUpdate?.Invoke(battleProgress.Model.LevelIndex);
        }
    }

    /// <summary>The number that the player sees.</summary>
    public int LevelShowNumber
    {
        get => battleProgress.Model.LevelShowNumber;
        set => battleProgress.SetLevelShowNumber(value);
    }

    public void Initialize() => _levelsCount = levelSequence.Current().LevelClassicCount;
}
