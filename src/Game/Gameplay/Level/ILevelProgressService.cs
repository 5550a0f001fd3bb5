namespace Zorvel.Gameplay.Level;

/// <summary>How far the running attempt has come.</summary>
public interface ILevelProgressService
{
    int CurrentEnemiesCount { get; set; }

    /// <summary>Counts the way on; steps back don't count.</summary>
    void AddPassedDistance(float distanceDelta);
}
