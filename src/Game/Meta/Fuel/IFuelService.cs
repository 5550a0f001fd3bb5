namespace Zorvel.Meta.Fuel;

/// <summary>What starting a classic level costs, and how the tank fills up again.</summary>
public interface IFuelService
{
    /// <summary>Twice a second while the tank is filling, with <see cref="TimeBeforeNextFuel"/>.</summary>
    event Action<TimeSpan>? OnTimerUpdated;

    /// <summary>Below zero when it is due, or when none is coming.</summary>
    TimeSpan TimeBeforeNextFuel { get; }

    /// <summary>Time fills the tank up to here; what is bought may exceed it.</summary>
    long MaxAmount { get; }

    int AmountForStart { get; }

    bool TimerWasSet { get; }

    /// <summary>No start costs anything; fuel then only pays for checkpoints.</summary>
    bool IsFreeStart { get; }

    /// <summary>Fuel is in the game, and starts are not free.</summary>
    bool ChargesStarts { get; }

    /// <summary>Takes what a start costs, if it costs something. A player with too little is shown where to get more.</summary>
    /// <returns>Whether the level may start.</returns>
    bool ResolveFuelForStart();

    /// <summary>Gives what the next start will take.</summary>
    void CompensateFreeStart();
}
