namespace Zorvel.Framework.States;

/// <summary>A transition that a condition permits.</summary>
public sealed class LambdaTransition(Type fromState, Type toState, Func<bool> permission) : Transition(fromState, toState)
{
    public override bool GetPermission() => permission();
}
