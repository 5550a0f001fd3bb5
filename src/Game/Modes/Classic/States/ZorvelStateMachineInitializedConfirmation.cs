namespace Zorvel.Modes.Classic;

/// <summary>Lets the application start the mode as soon as all services of its scene are there.</summary>
public sealed class ZorvelStateMachineInitializedConfirmation(ZorvelStateMachine stateMachine) : IInitializable
{
    public void Initialize() => stateMachine.ConfirmInitialization();
}
