namespace Zorvel.Framework.States;

/// <summary>A change of state that happens by itself as soon as it is permitted.</summary>
public interface ITransition
{
    Type FromState { get; }
    Type ToState { get; }
    bool GetPermission();
}

public abstract class Transition(Type fromState, Type toState) : ITransition
{
    public Type FromState => fromState;
    public Type ToState => toState;

    public abstract bool GetPermission();
}

/// <summary>A transition that a condition permits.</summary>
public sealed class LambdaTransition(Type fromState, Type toState, Func<bool> permission) : Transition(fromState, toState)
{
    public override bool GetPermission() => permission();
}
