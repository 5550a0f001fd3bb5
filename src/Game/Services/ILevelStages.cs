namespace Zorvel.Services;

/// <summary>How far the running attempt has come, for the services that reward and measure it.</summary>
public interface ILevelStages
{
    /// <summary>Raised with the index of the stage.</summary>
    event Action<int>? OnStageCompleted;

    /// <inheritdoc cref="OnStageCompleted"/>
    event Action<int>? OnStageFailed;

    /// <summary>Counted from 0.</summary>
    int CurrentStageIndex { get; }
}
