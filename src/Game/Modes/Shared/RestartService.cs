using Zorvel.Framework.States;

namespace Zorvel.Modes;

/// <summary>Starts the running level again, for testers.</summary>
public sealed class RestartService(LevelCleaner cleaner)
{
    /// <summary>Between winning or losing and the next attempt nothing happens.</summary>
    public void Restart(StateMachine modeStateMachine)
    {
        if (modeStateMachine.ActiveState is not IRestartableState state)
            return;
        cleaner.NeedUnloadLevel = true;
        state.Restart();
    }
}

/// <summary>A state of a mode out of which testers may start the level again.</summary>
public interface IRestartableState
{
    /// <summary>Enters the state that takes the level down and starts anew.</summary>
    void Restart();
}
