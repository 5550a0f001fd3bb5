using Zorvel.Framework.States;

namespace Zorvel.Modes.Boss;

/// <summary>Tells the application that the machine can be started.</summary>
public sealed class ZorvelBossConfirmInitializationState : State
{
    public override Task Enter()
    {
        StateMachine.ConfirmInitialization();
        return Task.CompletedTask;
    }
}
