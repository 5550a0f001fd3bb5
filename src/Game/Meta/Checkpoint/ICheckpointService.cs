namespace Zorvel.Meta.Checkpoint;

/// <summary>Remembers the farthest stage at which an attempt was lost, and offers a jump there when the next one begins.</summary>
public interface ICheckpointService
{
    /// <summary>The jump leads to the boss; whoever runs the battle has to call him.</summary>
    event Action? OnBossCheckpointUsed;

    /// <summary>A jump is over and has paid its rewards.</summary>
    event Action? OnCheckpointUsed;

    /// <summary>Whether the offer lies over the battle.</summary>
    bool IsOffering { get; }

    /// <summary>Once, with the mode.</summary>
    Task Initialize();

    /// <summary>At the beginning of a battle: plants the flag on the bar, and makes the offer if there is one to make.</summary>
    void BeginAttempt();

    /// <summary>With the end of the battle, however that came: the offer leaves, and a jump under way is broken off.</summary>
    void EndAttempt();

    /// <summary>Another level begins.</summary>
    void Reset();
}
