namespace Zorvel.Framework.States;

/// <summary>A state that is told its machine.</summary>
public interface IHavingStateMachine
{
    void SetStateMachine(StateMachine stateMachine);
}
