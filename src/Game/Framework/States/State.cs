namespace Zorvel.Framework.States;

/// <summary>
/// A step of a flow. It ends by entering the next one; whatever it waits for, it awaits inside <see cref="Enter"/>.
/// An override that wants a fresh token at every entry calls the base first.
/// </summary>
public abstract partial class State : IState, IExitableState, IHavingStateMachine
{
    protected StateMachine StateMachine { get; private set; } = null!;

    /// <summary>Ends the work of the state when it is left.</summary>
    protected CancellationTokenSource CancellationTokenSource { get; private set; } = new();

    public virtual void SetStateMachine(StateMachine stateMachine) => StateMachine = stateMachine;

    public virtual Task Enter()
    {
        CancellationTokenSource = new();
        return Task.CompletedTask;
    }

    public virtual Task Exit()
    {
        CancellationTokenSource.Cancel();
        return Task.CompletedTask;
    }
}
