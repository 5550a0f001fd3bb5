using Zorvel.Data;

namespace Zorvel.Services;

/// <summary>Tells which mode runs, and leaves it for another.</summary>
public interface IModeSwitch
{
    /// <summary>None during start-up and in the story.</summary>
    GameMode? RunningMode { get; }

    void EnterMode(GameMode mode);
}
