namespace Zorvel.Services.Levels;

/// <summary>A state of a mode out of which testers may start the level again.</summary>
public interface IRestartableState
{
    /// <summary>Enters the state that takes the level down and starts anew.</summary>
    void Restart();
}
