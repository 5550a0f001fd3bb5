namespace Zorvel.Framework.States;

/// <summary>A change of state that happens by itself as soon as it is permitted.</summary>
public interface ITransition
{
    Type FromState { get; }
    Type ToState { get; }
    bool GetPermission();
}
