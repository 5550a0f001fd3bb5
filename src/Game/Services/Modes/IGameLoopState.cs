namespace Zorvel.Services;

/// <summary>Marks the state of a mode in which its battle runs.</summary>
public interface IGameLoopState;
