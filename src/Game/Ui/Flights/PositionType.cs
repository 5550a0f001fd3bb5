namespace Zorvel.Ui.Flights;

/// <summary>How the start of a flight is given.</summary>
public enum PositionType
{
    world = 0,
    screen = 1,

    /// <summary>Where the flight panel itself stands.</summary>
    localInHolder = 2,
}
