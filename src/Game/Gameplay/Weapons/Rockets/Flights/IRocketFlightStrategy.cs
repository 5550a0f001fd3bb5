namespace Zorvel.Gameplay.Weapons;

/// <summary>Moves one rocket along its path. The rocket itself looks for what it hits.</summary>
public interface IRocketFlightStrategy
{
    /// <summary>The path has ended, or it was stopped.</summary>
    bool IsCompleted { get; }

    void StartMove();

    /// <summary>At each physics step: turns the rocket along its motion.</summary>
    void Update();

    void Stop();
}
