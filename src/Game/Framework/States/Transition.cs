namespace Zorvel.Framework.States;

public abstract class Transition(Type fromState, Type toState) : ITransition
{
    public Type FromState => fromState;
    public Type ToState => toState;

    public abstract bool GetPermission();
}
