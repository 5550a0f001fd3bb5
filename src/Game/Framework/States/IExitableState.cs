namespace Zorvel.Framework.States;

/// <summary>What a state machine holds: every state can be left.</summary>
public interface IExitableState
{
    Task Exit();
}
